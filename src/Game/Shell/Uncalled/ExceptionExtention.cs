using System.Collections;

namespace Velmora.Game.Shell.Uncalled;

/// <summary>Reports an error as if nobody had caught it, so that it reaches the log with its stack while the caller goes on.</summary>
public sealed class ExceptionExtention : Component
{
    private static ExceptionExtention? _instance;

    public static ExceptionExtention Instance
    {
        get
        {
            if (_instance.IsAlive()) return _instance;
            _instance = new ExceptionExtention();
            World.Add(new SceneObject(nameof(ExceptionExtention)) { _instance });
            return _instance;
        }
    }

    public void ShowException(string message, Exception error)
    {
        StartRoutine(Throw());

        IEnumerator Throw()
        {
            yield return null;
            throw new Exception($"{new string('_', 31)}\n{message}\n{error.StackTrace}", error);
        }
    }
}

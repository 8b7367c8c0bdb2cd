/*
 * Holds one record in memory and mirrors it as JSON in the preferences. The first read of
 * LoadedData runs the loader that LoadingStrategy picks; later reads return the same object until
 * it is replaced or cleared. Changes made to that object reach the disk only through Save or
 * SaveNewData. Every public method that touches the cache or the cleared flag does so under one
 * lock.
 */
using Velmora.Game.Shell.Uncalled;

namespace Velmora.Game.Save.Uncalled;

/// <summary>Keeps one record outside the save document, as JSON under a preference key of its own.</summary>
public abstract class BaseStorage<T>(string playerPrefsKey) where T : class, new()
{
    private readonly Lock _lockObject = new();

    /// <summary>
    /// Null also after a load that found nothing, so under LoadOrReturnNull each further access
    /// reads the preference and logs again.
    /// </summary>
    private T? _cachedData;
    private bool _isCleared;

    public virtual DataLoadingStrategy LoadingStrategy => DataLoadingStrategy.LoadOrReturnNull;

    /// <summary>The record, read on first use. Refused after <see cref="ClearData"/> until <see cref="Reload"/>.</summary>
    public T? LoadedData
    {
        get
        {
            lock (_lockObject)
            {
                if (_isCleared) throw new InvalidOperationException("Попытка загрузить данные после их удаления.");
                // A loader that throws leaves the cache null, so the next access tries again.
                return _cachedData ??= LoadingStrategy switch
                {
                    DataLoadingStrategy.LoadOrCreate => LoadOrCreate(),
                    DataLoadingStrategy.LoadOrReturnNull => LoadOrReturnNull(),
                    DataLoadingStrategy.LoadOrThrow => LoadOrThrow(),
                    _ => throw new ArgumentOutOfRangeException(nameof(LoadingStrategy), LoadingStrategy, null),
                };
            }
        }
    }

    /// <summary>
    /// Writes the object already in memory and never loads one: before the first load, or after
    /// ClearData, it only logs an error.
    /// </summary>
    public void Save()
    {
        lock (_lockObject)
        {
            if (_cachedData is null) MyLog.LogError("Попытка сохранить данные, но _cachedData равно null.");
            else Write(_cachedData);
        }
    }

    public void SaveNewData(T? data)
    {
        if (data is null)
        {
            MyLog.LogError("Попытка сохранить null данные.");
            return;
        }

        lock (_lockObject)
        {
            // The caller's own object is cached, not a copy, so its later changes show in
            // LoadedData and go out with the next Save.
            _cachedData = data;
            Write(data);
        }
    }

    public void ClearData()
    {
        lock (_lockObject)
        {
            PlayerPrefsExtend.DeleteKey(playerPrefsKey);
            PlayerPrefsExtend.Save();
            // With the cache emptied, a late Save can't bring the deleted record back.
            _cachedData = null;
            _isCleared = true;
            MyLog.Log($"Данные с ключом '{playerPrefsKey}' были успешно удалены.");
        }
    }

    public void Reload()
    {
        lock (_lockObject)
        {
            // Uses LoadOrCreate whatever LoadingStrategy says, so with nothing stored a default
            // record is made and written. The flag falls only afterwards, so a load that throws
            // leaves access refused.
            _cachedData = LoadOrCreate();
            _isCleared = false;
        }
    }

    private T LoadOrCreate()
    {
        try
        {
            if (Read() is { } stored) return stored;
            MyLog.LogWarning($"Нет сохранённых данных (ключ: {playerPrefsKey}). Создаются новые.");
        }
        catch (FormatException exception)
        {
            MyLog.LogError($"Ошибка десериализации данных. Поврежденные данные удаляются (ключ: {playerPrefsKey}). Исключение: {exception.Message}");
        }

        var created = new T();
        // Overwrites an unreadable text with the defaults. The calling thread already holds the
        // lock here, which works because Lock lets its owner enter again.
        SaveNewData(created);
        return created;
    }

    /// <summary>
    /// Unlike LoadOrCreate, this writes nothing: an unreadable text stays stored, and the caller
    /// gets null just as for a missing one.
    /// </summary>
    private T? LoadOrReturnNull()
    {
        try
        {
            if (Read() is { } stored) return stored;
            MyLog.LogWarning($"Нет сохранённых данных (ключ: {playerPrefsKey}). Возвращается null.");
        }
        catch (FormatException exception)
        {
            MyLog.LogError($"Ошибка десериализации данных (ключ: {playerPrefsKey}). Исключение: {exception.Message}");
        }

        return null;
    }

    private T LoadOrThrow()
    {
        try
        {
            if (Read() is { } stored) return stored;
        }
        catch (FormatException exception)
        {
            MyLog.LogError($"Ошибка десериализации данных (ключ: {playerPrefsKey}). Исключение: {exception.Message}");
            // Callers see the same exception type for damaged and for missing data; only the
            // damaged case carries an inner exception.
            throw new InvalidOperationException($"Невозможно десериализовать данные. Данные повреждены (ключ: {playerPrefsKey}).", exception);
        }

        MyLog.LogError($"Нет сохранённых данных (ключ: {playerPrefsKey}). Создаётся исключение.");
        throw new InvalidOperationException($"Данные не найдены. Ключ: {playerPrefsKey}.");
    }

    /// <summary>Null when nothing is stored; a <see cref="FormatException"/> when it can't be read.</summary>
    private T? Read() => JsonMapper.Read<T>(PlayerPrefsExtend.GetString(playerPrefsKey));

    private void Write(T data)
    {
        // An empty key is refused there with a log entry, so subclasses must pass a real one or
        // nothing is stored.
        PlayerPrefsExtend.SetString(playerPrefsKey, JsonMapper.Write(data));
        PlayerPrefsExtend.Save();
    }
}

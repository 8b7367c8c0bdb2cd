using System.Diagnostics;
using System.Globalization;
using SkiaSharp;

namespace Velmora.Engine.Texts;

/// <summary>The fonts of the player's computer, for letters that none of ours has.</summary>
internal static class SystemFonts
{
    /// <summary>A font that has a character; null when there is none.</summary>
    public static SKTypeface? Find(int character)
    {
        if (!OperatingSystem.IsLinux()) return SKFontManager.Default.MatchCharacter(character);
        try
        {
            // Skia comes without the library that knows Linux's fonts, since not every machine has that.
            var ask = new ProcessStartInfo("fc-match", ["-f", "%{file}\n%{index}", $":charset={character:x}"]) { RedirectStandardOutput = true };
            using var answer = Process.Start(ask)!;
            return answer.StandardOutput.ReadToEnd().Split('\n') is [var file, var index] ? SKTypeface.FromFile(file, int.Parse(index, CultureInfo.InvariantCulture)) : null;
        }
        catch (Exception exception) when (exception is System.ComponentModel.Win32Exception or FormatException)
        {
            return null;
        }
    }
}

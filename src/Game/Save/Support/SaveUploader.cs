using System.Collections;
using R3;

namespace Velmora.Game.Save.Support;

/// <summary>Sends a player's message to the support team, together with the save it is about.</summary>
public static class SaveUploader
{
    private const int PatienceInSeconds = 30;

    /// <summary>What the player has written so far. It stays until it has been sent, also when the game closes.</summary>
    public static string Draft { get => Preferences.GetText("SupportDraft"); set => Preferences.SetText("SupportDraft", value); }

    /// <summary>What to tell the player: one text for each message that was sent or refused.</summary>
    public static Subject<string> LoadResult { get; } = new();

    /// <returns>What ends when the server has answered, or won't; null when nothing can be sent.</returns>
    public static Routine? UploadPlayerSave(string? problemText, string? saveData)
    {
        if (string.IsNullOrEmpty(saveData))
        {
            Log.Error("[SaveUploader] Сохранение игрока не найдено!");
            LoadResult.OnNext(Localiz.GF("SupportSendNoSave", "Не удалось отправить: сохранение не найдено."));
            return null;
        }

        return CoroutineRunner.StartRoutine(SendCoroutine(problemText ?? "", saveData));
    }

    private static IEnumerator SendCoroutine(string problemText, string saveData)
    {
        using var call = new ServerRequest("[SaveUploader] message", $"{Settings.GameApiHost}/api/feedback/submit.php", PatienceInSeconds)
        {
            Json = JsonMapper.Write(Payload(problemText, saveData)),
        }.Send();
        yield return call;
        if (call.Succeeded && call.Text.Contains("\"ok\":true", StringComparison.Ordinal))
        {
            Log.Info("[SaveUploader] The message has been delivered.");
            if (Draft == problemText) Draft = "";
            LoadResult.OnNext(Localiz.G("BugReportSuccess"));
            yield break;
        }

        Log.Warning($"[SaveUploader] Фидбек НЕ доставлен: {(call.Error.Length > 0 ? call.Error : call.Text)}");
        LoadResult.OnNext(Localiz.GF("SupportSendFailed", "Не удалось отправить. Проверь интернет и попробуй ещё раз."));
    }

    private static FeedbackPayload Payload(string problemText, string saveData)
    {
        var userId = Identity.Server.ServerManager.GetUserID();
        var (timestamp, signature) = Signature.Now(userId);
        return new FeedbackPayload
        {
            user_id = userId,
            message = problemText,
            device_info = BuildDeviceInfo(),
            save_data = saveData,
            app_version = Device.AppVersion,
            platform = PlatformProfile.Name,
            country = GlobalTime.CountryCod ?? "",
            tz = GlobalTime.TimeZone ?? "",
            timestamp = timestamp,
            signature = signature,
        };
    }

    private static string BuildDeviceInfo() => $"""
        Имя устройства: {Device.Name}
        Модель: {Device.Model}
        Операционная система: {Device.OperatingSystem}
        Процессор: {System.Runtime.InteropServices.RuntimeInformation.ProcessArchitecture}
        Количество ядер: {Environment.ProcessorCount}
        Графика: {Device.GraphicsCard}
        Видеопамять, МБ: 0
        Системная память, МБ: {GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20}
        Язык системы: {Device.Language}
        Разрешение экрана: {Screen.Width}x{Screen.Height}
        Часовой пояс: {GlobalTime.TimeZone} {GlobalTime.TimeZoneOffset}

        """;
}

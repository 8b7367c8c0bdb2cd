/*
 * Shows news and replies of an answer in one list; null data shows the empty text.
 */
namespace Velmora.Game.Identity.Inbox;

public static partial class InboxPanel
{
    public static void Show(InboxResponse? data, Action? onClose) =>
        ShowItems(data?.items, Localiz.GF("InboxNews", "Новости"), Localiz.GF("InboxEmpty", "Пока нет новостей."), onClose);
}

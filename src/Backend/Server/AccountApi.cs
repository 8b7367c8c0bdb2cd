/*
 * Answers the game's request to delete an account by checking its signature and then clearing the
 * player's letters and seen marks from the mailbox.
 */
using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace Velmora.Backend.Server;

/// <summary>Deletes accounts. These servers keep nothing of a player but their letters.</summary>
internal static class AccountApi
{
    public static void Map(WebApplication app, Mailbox mailbox, RequestSignature signature) =>
        app.MapPost("/monetization/api/account_delete.php", async (HttpContext context) =>
        {
            var body = await JsonNode.ParseAsync(context.Request.Body, cancellationToken: context.RequestAborted);
            // Missing fields become null or 0 and still go into the signed text, where null leaves
            // its place empty: only a user "7" gives "|7|0". A refusal keeps status 200, so
            // senders must look at "success".
            var (device, user, timestamp) = ((string?)body?["device_id"], (string?)body?["user_id"], (long?)body?["timestamp"] ?? 0);
            if (!signature.IsGood($"{device}|{user}|{timestamp}", timestamp, (string?)body?["signature"]))
            {
                await Reply.Json(context, new { success = false, error = "signature" });
                return;
            }

            mailbox.Forget(user ?? "");
            await Reply.Json(context, new { success = true, request_id = Guid.NewGuid().ToString("N"), status = "done" });
        });
}

using Velmora.Backend.Talks;

namespace Velmora.Backend.Services;

/// <summary>A small social network: readers say how they want to be called and choose a face, and may join the readers' circle.</summary>
internal sealed class CircleApi(Players players, Tokens tokens, Companions companions, WebPages pages) : IService
{
    private const int LongestName = 40;

    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/circle", context => Reply.Html(context, pages.Write("circle", context)));
        routes.MapGet("/circle/me", tokens.Open((_, player) => Tell(player)));
        routes.MapPost("/circle/me", tokens.Open(Introduce));
        routes.MapPost("/circle/join", tokens.Open(Join));

        // What the game asks.
        routes.MapGet("/circle/users.get", tokens.Open(Describe));
        routes.MapGet("/circle/execute.inGroup", tokens.Open((_, player) => new { response = players.Read<CircleMember>(player).HasJoined ? 1 : 0 }));
    }

    private IEnumerable<string> Faces => companions.All.Select(companion => companion.Id);

    /// <summary>Empty for somebody who doesn't talk with readers, or no longer does.</summary>
    private string Known(string face) => Faces.Contains(face) ? face : "";

    private object Tell(string player)
    {
        var member = players.Read<CircleMember>(player);
        return new { name = member.Name, face = Known(member.Face), joined = member.HasJoined, faces = Faces };
    }

    private async ValueTask<object> Introduce(HttpContext context, string player)
    {
        var form = await context.Request.ReadFormAsync(context.RequestAborted);
        var name = string.Concat(form["name"].ToString().Where(letter => !char.IsControl(letter))).Trim();
        var face = form["face"].ToString();
        if (name.Length is > 0 and <= LongestName) players.Change(player, (CircleMember member) => (member.Name, member.Face) = (name, Known(face)));
        return Tell(player);
    }

    private object Join(HttpContext context, string player)
    {
        players.Change(player, (CircleMember member) => { member.HasJoined = true; });
        return Tell(player);
    }

    private object Describe(HttpContext context, string player)
    {
        var member = players.Read<CircleMember>(player);
        if (member.Name.Length == 0) return new { response = Array.Empty<object>() };
        var names = member.Name.Split(' ', 2);
        return new
        {
            response = new[]
            {
                new
                {
                    id = tokens.AccountOf(player).Number,
                    first_name = names[0],
                    last_name = names.ElementAtOrDefault(1) ?? "",
                    photo_100 = Known(member.Face) is { Length: > 0 } face ? $"https://{context.Request.Host}/tvlane/face/{face}/happy" : "",
                },
            },
        };
    }
}

/// <summary>A reader among readers.</summary>
internal sealed class CircleMember
{
    /// <summary>Empty until the reader has said it.</summary>
    public string Name { get; set; } = "";

    /// <summary>The character whose face the reader shows, as in "harbor/Maud".</summary>
    public string Face { get; set; } = "";

    public bool HasJoined { get; set; }
}

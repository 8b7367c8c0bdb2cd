/*
 * Runs one command and ends with its exit code: that of the check, 0 once the servers have
 * stopped, or 2 after the usage text. Of the checks the first that knows the folder wins, and
 * whatever neither knows is taken for a book.
 */
using Velmora.Backend.Books;
using Velmora.Backend.Services;
using Velmora.Backend.Services.Sections;

switch (args)
{
    case ["check", var folder, ..] when SiteCheck.Knows(folder):
        return SiteCheck.Run(folder, Console.Out);

    case ["check", var folder, ..] when ConfigurationCheck.Knows(folder):
        return ConfigurationCheck.Run(folder, Console.Out);

    case ["check", var folder, .. var rest]:
        return BookCheck.Run(folder, isDraft: rest.Contains("--draft"), Console.Out);

    case ["serve", var content, .. var rest]:
        // Only a single extra argument counts as the port; none, or two and more, give 0, which
        // means any free one.
        using (var server = BackendServer.Start(content, Path.Combine(Path.GetTempPath(), "velmora-backend"), Path.Combine(Path.GetTempPath(), "velmora-players"), rest is [var port] ? int.Parse(port) : 0))
        {
            Console.WriteLine($"{server.Address} answers until you press Enter.");
            Console.ReadLine();
        }

        return 0;

    default:
        Console.WriteLine("""
            check FOLDER [--draft]   looks for mistakes in a book, in texts of the website or of the game, or in its configuration; a draft may lack pictures and sounds
            serve CONTENT [PORT]     runs the game's servers on this machine
            """);
        return 2;
}

using Velmora.Backend.Books;

return args switch
{
    ["check", var folder, .. var rest] => BookCheck.Run(folder, isDraft: rest.Contains("--draft"), Console.Out),
    _ => Usage(),
};

static int Usage()
{
    Console.WriteLine("""
        check FOLDER [--draft]   looks for mistakes in a book's sources; a draft may lack pictures and sounds
        """);
    return 2;
}

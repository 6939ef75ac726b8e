namespace Lanterns.Content.Sound;

/// <summary>Prints the measurements, one line per sound.</summary>
internal static class SoundReport
{
    private const int Parts = 8;

    /// <param name="names">such as "Title" or "0007_Attack1"; none for everything</param>
    public static void Print(IEnumerable<SoundBook> books, Larder larder, IReadOnlyCollection<string> names)
    {
        List<Piece> pieces = [.. books.SelectMany(book => book.Pieces(larder))
            .Where(piece => names.Count == 0 || names.Contains(piece.Name))];
        if (pieces.Count == 0)
        {
            Console.Error.WriteLine($"No sound is called {string.Join(" or ", names)}.");
            return;
        }
        Console.WriteLine(
            "name                   s   LUFS   peak   seam  offset     Hz  in key  loudness of its eighths");
        foreach (string line in pieces.AsParallel().AsOrdered()
            .WithMergeOptions(ParallelMergeOptions.NotBuffered).Select(Line))
        {
            Console.WriteLine(line);
        }
    }

    private static string Line(Piece piece)
    {
        Tape tape = piece.Record();
        double[] spectrum = Measures.Spectrum(tape);
        double loud = tape.Loops ? Loudness.Of(tape) : Loudness.OfLoudest(tape);
        string line = $"{piece.Name,-18}{tape.Seconds,6:0.0}{loud,7:0.0}{Loudness.Decibels(tape.Peak()),7:0.0}" +
            $"{Measures.Seam(tape),7:0.00}{Measures.Offset(tape),8:0}{Measures.Centre(spectrum),7:0}";
        if (piece.Key is null)
        {
            return line;
        }
        IEnumerable<string> course = Measures.Course(tape, Parts).Select(part => $"{part:0}");
        return $"{line}{Measures.InKey(spectrum, piece.Key()),8:0%}  {string.Join(' ', course)}";
    }
}

namespace Lanterns.Content.Sound;

/// <summary>Sounds that belong together. Each is baked into a bundle that holds one clip of the same name.</summary>
internal abstract class SoundBook : Cookbook
{
    protected const string Machinery = "tools/content/Sound";

    public abstract IEnumerable<Piece> Pieces(Larder larder);

    public override IEnumerable<Recipe> Recipes(Larder larder) => Pieces(larder).Select(piece =>
        new Recipe(piece.Path, piece.Ingredients, Make(piece)) { Ships = piece.Ships });

    private static Action<BundleWriter> Make(Piece piece) =>
        bundle => bundle.Add(piece.Name + ".ogg", VorbisFile.Pack(piece.Record()));
}

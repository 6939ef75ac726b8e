namespace Lanterns.App;

/// <summary>Makes objects from a bundle, which contains a layout, a figure or a place.</summary>
internal static class Templates
{
    /// <returns>an object without a parent; null if there is nothing at this path</returns>
    public static Node? Copy(string path)
    {
        Game game = Game.Current;
        if (game.Layouts.Has(path))
        {
            return game.Layouts.Make(path);
        }
        var node = new Node(path[(path.LastIndexOf('/') + 1)..]);
        if (game.Assets.Figure(path) is { } figure)
        {
            node.Add<FigureView>().Figure = figure;
            node.Add<KZ_SMAniTriggerSFXPlayer>();
        }
        else if (game.Assets.Place(path) is { } place)
        {
            node.Add<PlaceView>().Place = place;
            if (place.Sheet.Layers.Any(static layer => layer.InFront))
            {
                PlaceView front = new Node("InFront", node).Add<PlaceView>();
                (front.Place, front.InFront) = (place, true);
            }
        }
        return node.Components.Count > 0 ? node : null;
    }
}

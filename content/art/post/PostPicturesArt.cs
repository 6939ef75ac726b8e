using Lanterns.Content.Kit;
using Lanterns.Content.Painting;

namespace Lanterns.Content.Post;

/// <summary>
/// Large pictures of single pages. They are in a collection of their own, so that the list of friends doesn't wait for them.
/// </summary>
internal sealed class PostPicturesArt() : FeatureArt("post")
{
    public override string Collection => "Kit/PostPicturesSpriteCollection";

    public override IEnumerable<Part> Parts =>
    [
        new("post-envelope", 800, 250, default, (p, box) => p.Envelope(box)),
        new("post-spyglass", 540, (p, box) => p.Spyglass(box)),
    ];
}

/*
 * Holds the key poses of four clips, each with a time in seconds, a gesture for the whole body, a
 * mood and sometimes an easing. Negative Back moves the creature left, the way it looks. Attack,
 * hit and win start and end on the default gesture, so they join up with standing; dying ends
 * faded out instead.
 */
namespace Lanterns.Content.Figures;

/// <summary>The clips for attacking, being hit, winning and dying, for any kind of body.</summary>
public sealed class Gestures(BodyPlan plan)
{
    /// <summary>
    /// It draws back to 30 by .32, then lunges to -96: 126 units within .12 seconds.
    /// </summary>
    public Key<Gesture>[] Attack { get; } =
    [
        new(0, default, Mood.Fierce),
        new(.32f, new() { Back = 30, Squash = .08f, Turn = 4, Head = 10, Arms = 50, Tail = -10 }, Mood.Fierce),
        new(
            .44f, new() { Back = -96, Up = 16, Squash = -.06f, Turn = -9, Head = -16, Arms = -24, Tail = 24 }, Mood.Fierce,
            Ease.Quick),
        new(.62f, new() { Back = -84, Squash = .05f, Turn = -5, Head = -8, Arms = -10 }, Mood.Fierce),
        new(1, default),
    ];

    public Key<Gesture>[] Hit { get; } =
    [
        new(0, default, Mood.Hurt),
        new(.07f, new() { Back = 34, Squash = .12f, Turn = 7, Head = 16, Arms = 34, Tail = -18 }, Mood.Hurt, Ease.Quick),
        new(.24f, new() { Back = 28, Squash = .04f, Turn = 4, Head = 8, Arms = 20 }, Mood.Hurt),
        new(.5f, default),
    ];

    /// <summary>Two hops; the heavy ones hardly leave the ground.</summary>
    public Key<Gesture>[] Win { get; } =
    [
        new(0, default, Mood.Joy),
        new(.16f, new() { Squash = .13f }, Mood.Joy),
        new(.36f, new() { Up = 52 / plan.Weight, Squash = -.07f, Head = 8, Arms = 60, Tail = 16 }, Mood.Joy, Ease.Quick),
        new(.54f, new() { Squash = .15f, Arms = 30 }, Mood.Joy, Ease.Heavy),
        new(.72f, new() { Up = 34 / plan.Weight, Squash = -.05f, Head = 6, Arms = 56, Tail = 12 }, Mood.Joy, Ease.Quick),
        new(.88f, new() { Squash = .1f, Arms = 20 }, Mood.Joy, Ease.Heavy),
        new(1.3f, default, Mood.Joy),
    ];

    /// <summary>
    /// Built on each access, since a property initializer can't call the instance method Beaten.
    /// The body is down at .78, springs back to nine tenths at .88, settles at .98 and fades out
    /// between 1.2 and 1.5.
    /// </summary>
    public Key<Gesture>[] Die =>
    [
        new(0, default, Mood.Hurt),
        new(.08f, new() { Back = 30, Squash = .1f, Turn = 8, Head = 18, Arms = 40 }, Mood.Hurt, Ease.Quick),
        new(.4f, new() { Back = 20, Squash = .08f, Turn = -4, Head = 4 }, Mood.Hurt),
        new(.78f, Beaten(1), Mood.Gone, Ease.Heavy),
        new(.88f, Beaten(.9f), Mood.Gone),
        new(.98f, Beaten(1), Mood.Gone, Ease.Heavy),
        new(1.2f, Beaten(1), Mood.Gone),
        new(1.5f, Beaten(1) with { Fade = 1 }, Mood.Gone, Ease.Heavy),
    ];

    /// <summary>
    /// Way is how far the fall has got. At 1 a collapsing body keeps .58 of its height, and Up
    /// takes away the Hover that the plan adds.
    /// </summary>
    private Gesture Beaten(float way) => plan.Topples
        ? new() { Turn = 82 * way, Back = -80, Up = 46 * way, Arms = 20 }
        : new() { Squash = .42f * way, Up = -plan.Hover, Head = -22 * way, Arms = -26 * way, Tail = -30 * way };
}

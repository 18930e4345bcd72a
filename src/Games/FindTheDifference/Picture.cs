namespace Pao.Games.FindTheDifference;

/// <summary>
/// A drawing that hangs twice. Each joke is a hidden piece of it. What the joke replaces, if anything, is the piece with "-plain" after
/// its name.
/// </summary>
/// <param name="Host">Stands on the piece "host".</param>
/// <param name="Jokes">What each sounds like.</param>
sealed record Picture(string Drawing, string Host, float HostSize, Dictionary<string, string> Jokes)
{
    /// <summary>What sensible things say when they are touched. The others only knock.</summary>
    public static readonly Dictionary<string, string> Voices = new()
    {
        ["cat-body"] = "snore", ["jar"] = "jingle", ["jug"] = "slurp", ["moon-face"] = "snore", ["moon-plain"] = "star",
        ["star-plain"] = "star", ["owl-plain"] = "hoot", ["hare"] = "giggle", ["hedgehog"] = "squeak", ["sun-face"] = "giggle",
        ["cloud"] = "pop", ["flag-plain"] = "flap", ["catch-plain"] = "bubbles", ["hole"] = "bubbles", ["seal"] = "bark",
        ["ball-plain"] = "boing", ["fire"] = "flap", ["goat"] = "baa", ["portrait-frame"] = "harrumph", ["bauble-plain"] = "star",
        ["balloon-plain"] = "squeak", ["pot"] = "bubbles", ["dog"] = "bark", ["fir"] = "jingle",
    };

    public static readonly Picture[] All =
    [
        new("bakery.svg", "pytt", 0.8f, new()
        {
            ["moon"] = "chomp", ["lamp"] = "bubbles", ["cat"] = "jingle", ["baking"] = "whistle", ["door"] = "squeak", ["duck"] = "quack",
            ["pin"] = "snap",
        }),
        new("lake.svg", "eldur", 0.72f, new()
        {
            ["sheep"] = "baa", ["sun"] = "whistle", ["cap"] = "boing", ["flag"] = "flap", ["tree"] = "boing", ["catch"] = "bubbles",
            ["ball"] = "slurp",
        }),
        new("livingroom.svg", "dovre", 0.5f, new()
        {
            ["star"] = "cluck", ["bauble"] = "splat", ["portrait"] = "harrumph", ["clock"] = "chomp", ["swims"] = "bubbles",
            ["toes"] = "giggle", ["parcel"] = "boing",
        }),
        new("forest.svg", "silke", 0.72f, new()
        {
            ["moon"] = "snore", ["star"] = "bubbles", ["owl"] = "hoot", ["tree"] = "giggle", ["crown"] = "chomp", ["spikes"] = "jingle",
            ["stump"] = "slurp",
        }),
        new("market.svg", "rassel", 0.76f, new()
        {
            ["roof"] = "slurp", ["smoke"] = "chomp", ["light"] = "giggle", ["balloon"] = "oink", ["pretzel"] = "hiss",
            ["steam"] = "bubbles", ["wig"] = "bark",
        }),
    ];
}

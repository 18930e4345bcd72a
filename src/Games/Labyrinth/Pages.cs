namespace Pao.Games.Labyrinth;

/// <summary>One of the book's pages.</summary>
/// <param name="Asks">What its head says at first, and what it says in the end.</param>
/// <param name="Breath">How strongly it can draw the ball closer.</param>
/// <param name="Map">w bushes, t pine, o hole, c lantern, S where the ball begins, G who waits for it.</param>
sealed record Page(string Asks, string Thanks, string[] Map, float Breath = 0)
{
    public static readonly Page[] All =
    [
        new("labyrinth-snowman", "labyrinth-snowman-thanks",
        [
            "t......wwww....t",
            "...........w...t",
            "............w.t.",
            "..S...w...G.w..t",
            "............w.t.",
            "...........w..t.",
            "t......wwww..t.t",
        ]),
        new("labyrinth-cat", "labyrinth-cat-thanks",
        [
            "t....w.........t",
            ".S...w..........",
            ".....w..........",
            "........c.w.....",
            "..........w...G.",
            ".o.....o..w.....",
            "t.........w....t",
        ]),
        new("labyrinth-elephant", "labyrinth-elephant-thanks",
        [
            "...w......w....t",
            ".S.w......w...o.",
            "...w......w.....",
            "......w.........",
            "...c..w...c.wwww",
            "......w.........",
            ".o...tw.o.....G.",
        ], Breath: 0.35f),
    ];
}

namespace Pao.Games.AdventCalendar;

/// <summary>What lies behind the doors, from the first to the last.</summary>
/// <param name="Things">Pieces of clothes.svg.</param>
/// <param name="Game">Opens there. Its thing lies on the shelf when the child comes back.</param>
readonly record struct Present(string[] Things, string? Game = null)
{
    public static readonly Present[] All =
    [
        new(["pompom"]),
        new(["scarf"]),
        new(["wellies"]),
        new(["jumper"]),
        new(["letter"], "Flight"),
        new(["saucepan"]),
        new(["apron"]),
        new(["glasses"]),
        new(["lampshade"], "HideAndSeek"),
        new(["fish"]),
        new(["tutu"]),
        new(["rednose"]),
        new(["lucia"], "Torch"),
        new(["bunnies"]),
        new(["bee"]),
        new(["beard"]),
        new(["carrot"], "Labyrinth"),
        new(["nest"]),
        new(["swimring"]),
        new(["dummy"]),
        new(["disco"], "Disco"),
        new(["flippers"]),
        new(["gingerbread"]),
        new(["tomte", "coat", "boots"]),
    ];

    /// <summary>The game's scene, once the app has it. Until then the door gives its thing at once.</summary>
    public Scene? FindGame() =>
        Game is not null && World.Scenes.List.Contains($"Assets/Games/{Game}.scena") ? World.Scenes.List.Make($"Assets/Games/{Game}.scena")
            : null;
}

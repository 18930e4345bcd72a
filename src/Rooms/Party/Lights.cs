namespace Pao.Rooms.Party;

/// <summary>Lanterns that sleep while they are off, and the bear who decides about bedtime.</summary>
static class Lights
{
    const int Count = 6;

    public static void Hang(SceneBuilder scene, Artwork room)
    {
        List<GameObject> lamps = [.. Enumerable.Range(1, Count).Select(i => HangLamp(scene, room, i))];
        GameObject bear = room.Piece("switch");
        bear.AddSound(scene.Sound("bear"));
        bear.AddOnTap(new BearLightSwitch
        {
            switchOn = PictureOf(room, "switch"),
            switchOff = PictureOf(room, "switch-off"),
            lights = lamps,
        }, s => s.ToggleAllLights());
        bear.ShrinkOnPress();
    }

    static GameObject HangLamp(SceneBuilder scene, Artwork room, int number)
    {
        string name = $"lamp-{number}";
        GameObject lamp = room.Piece(name);
        lamp.AddSound(scene.Sound(name));
        Prop body = lamp.Add<Prop>(p => p.Learn(null, [new Animation("sway").Swing("", 9)]));
        lamp.OnTap(body, b => b.Tap()); // First: it silences the lamp.
        lamp.AddOnTap(new PartyLamp
        {
            lampOn = PictureOf(room, name),
            lampOff = PictureOf(room, $"{name}-off"),
            isLit = true,
        }, l => l.ToggleLampLight());
        return lamp;
    }

    static Sprite? PictureOf(Artwork room, string piece) => room.Piece(piece).Need<SpriteRenderer>().Sprite;
}

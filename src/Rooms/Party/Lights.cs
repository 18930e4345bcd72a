namespace Pao.Rooms.Party;

/// <summary>Lanterns that sleep while they are off, and the bear who decides about bedtime.</summary>
static class Lights
{
    const int Count = 6;

    public static void Hang(SceneBuilder scene, Artwork room)
    {
        List<GameObject> lamps = [.. Enumerable.Range(1, Count).Select(i => HangLamp(scene, room, i))];
        GameObject bear = room.Piece("switch");
        bear.AddOnTap<BearLightSwitch>(s => s.ToggleAllLights(), s =>
        {
            (s.switchOn, s.switchOff, s.lights) = (PictureOf(room, "switch"), PictureOf(room, "switch-off"), lamps);
            s.Need<AudioSource>().Clip = scene.Sound("bear");
        });
        bear.ShrinkOnPress();
    }

    static GameObject HangLamp(SceneBuilder scene, Artwork room, int number)
    {
        string name = $"lamp-{number}";
        GameObject lamp = room.Piece(name);
        lamp.AddOnTap<PartyLamp>(l => l.ToggleLampLight(), l =>
        {
            (l.lampOn, l.lampOff, l.isLit) = (PictureOf(room, name), PictureOf(room, $"{name}-off"), true);
            l.Need<AudioSource>().Clip = scene.Sound(name);
        });
        Prop body = lamp.Add<Prop>(p => p.Learn(null, [new Animation("sway").Swing("", 9)]));
        lamp.OnTap(body, b => b.Tap());
        return lamp;
    }

    static Sprite? PictureOf(Artwork room, string piece) => room.Piece(piece).Need<SpriteRenderer>().Sprite;
}

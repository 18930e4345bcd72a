namespace Pao.Games.JuiceBar;

/// <summary>
/// Four drinks on a bar at the beach, from a sip to a work of art. Silke shows how it is done to whoever taps her picture.
/// </summary>
public sealed class JuiceBarScene : BeachScene
{
    static readonly string[] drinks = ["sip", "glass", "cocktail", "rainbow"];

    protected override void Furnish(SceneBuilder scene, GameKit kit)
    {
        Artwork kiosk = scene.Draw("kiosk.svg");
        SoundShelf.Fill(scene, kiosk.GameObject);
        foreach (string fruit in (string[])["strawberry", "blueberry", "lemon"]) kiosk.Prop(fruit, null, Acts.Hop);
        kiosk.Prop("awning", null, Acts.Shake);
        scene.Friend("silke", 1690, 1010);
        Blind.HangBehind(scene, kiosk.Prop("closing-sign", null, Acts.Rock).GameObject);
        kit.Levels<JuiceBarGameScene>([.. drinks.Select(kiosk.Piece)]);
        var lesson = scene.Add(new NextGame { scene = new SceneReference(new JuiceBarTutorialScene().Path) });
        kiosk.Piece("lesson").ShrinkOnPress().OnTap(lesson, l => l.Begin());
    }
}

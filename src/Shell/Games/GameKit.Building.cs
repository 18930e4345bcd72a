namespace Pao.Shell.Games;

public sealed partial class GameKit
{
    static readonly Color[] colors =
        [new(255, 224, 143), new(246, 184, 75), new(245, 142, 108), new(222, 91, 71), new(169, 214, 196), new(174, 148, 194)];

    internal static GameKit Build(SceneBuilder scene)
    {
        string folder = AppFiles.PathOf("Shell", "Games");
        Overlay overlay = Overlay.Build(scene, depth: 50, "Game kit");
        GameObject stage = overlay.GameObject;
        SoundShelf.Fill(scene, stage, Path.Combine(folder, "sounds"));

        Artwork sheet = scene.Draw(Path.Combine(folder, "kit.svg"), stage, "day");
        foreach (GameObject piece in sheet.GameObject.Children) piece.IsActive = false;
        return stage.Add(new GameKit
        {
            view = overlay.view,
            stars = Scatter(sheet.Piece("star"), p =>
            {
                p.Speed = (3, 6);
                p.Direction = (0, 360);
                p.Drag = 3.5f;
                p.Lifetime = (0.6f, 0.9f);
                p.Size = (0.35f, 0.7f);
                p.SizeOverLife = [0.4f, 1, 0.8f, 0];
            }),
            confetti = Scatter(sheet.Piece("scrap"), p =>
            {
                p.Speed = (1, 3);
                p.Direction = (250, 290);
                p.Gravity = 2.5f;
                p.Drag = 0.6f;
                p.Lifetime = (3, 4.5f);
                p.Size = (0.22f, 0.42f);
                p.Rate = 55;
                p.Duration = 2.2f;
                p.Area = new Vector2(19, 0.5f);
                p.Sway = 1.5f;
            }),
            again = sheet.Piece("again"),
            next = sheet.Piece("next"),
        }, kit =>
        {
            kit.hand = GuidingHand.Build(kit, sheet);
            kit.acorns = Acorns.Build(kit, sheet);
            kit.confetti.GameObject.LocalPosition = new Vector3(0, 5.8f, 0);
            foreach (GameObject button in (GameObject[])[kit.again, kit.next])
                button.ShrinkOnPress().OnTap(kit, k => k.Choose()).Add<OnlyTapped>();
        });

        ParticleSystem Scatter(GameObject piece, Action<ParticleSystem> setUp)
        {
            GameObject place = scene.Add(piece.Name + "s", stage);
            return place.Add(new ParticleSystem
            {
                Sprite = piece.Need<SpriteRenderer>().Sprite,
                Colors = colors,
                Rate = 0,
                Loops = false,
                PlaysByItself = false,
                Angle = (0, 360),
                Spin = (-200, 200),
            }, setUp);
        }
    }
}

namespace Pao.Racing;

/// <summary>Rugs on a wall, each a country to drive through.</summary>
static class TrackChoiceScreen
{
    /// <summary>Where the rugs hang in the drawing, and how large they are. If there are many, they make room.</summary>
    const float Rail = 124, FirstRug = 380, LastRug = 1620, MostApart = 310, Length = 3.6f, Width = 2.7f;

    const float FloorY = -4.3f, StartX = -5.2f, DropHeight = 1.6f;

    static readonly Color boards = new(0x4E, 0x9C, 0x94);

    public static void Build(SceneBuilder scene, SceneBehaviour screen, Wardrobe wardrobe, SceneBehaviour flag, SceneBehaviour[] races)
    {
        Artwork wall = scene.Draw("TrackChoice/rugs.svg", screen.GameObject, isSeenLater: true);
        GameObject floor = scene.Add("MeshPiece", screen.GameObject);
        floor.Add(new EdgeCollider2D { Points = [new(-14, FloorY), new(30, FloorY)], Material = Ground.Material });
        GameObject start = scene.Add("start", screen.GameObject);
        start.LocalPosition = new Vector3(StartX, FloorY + DropHeight, 0);

        var choice = screen.GameObject.Add(new DifficultyController
        {
            wardrobe = wardrobe,
            spawnPoint = start,
            flagScene = flag,
            driveoffSound = scene.Sound("rug-unrolls"),
            rightBouncer = wall.Piece("bolster"),
            raceScenes = [.. races.Select(race => race.GameObject)],
        });
        var buttons = new SelectButtons(scene, wall, screen, boards);
        float apart = Math.Min(MostApart, (LastRug - FirstRug) / (races.Length - 1)), size = apart / MostApart;
        for (int i = 0; i < races.Length; i++)
        {
            GameObject rug = wall.Piece($"rug-{Tracks.All[i].Name}");
            var button = buttons.Add(
                new DifficultyButtonBehaviour { category = UnlockCategory.Difficulty, index = i, myController = choice },
                new Vector2(FirstRug + apart * i, Rail + Length * size * Screen.UnitsPerWorldUnit),
                new Vector2(Width, Length), holder =>
                {
                    rug.SetParent(holder);
                    (rug.LocalPosition, rug.LocalScale) = (new Vector3(0, Length, 0), new Vector3(1, DifficultyButtonBehaviour.AtRest, 1));
                    return rug;
                });
            button.LocalScale = new Vector3(size);
            choice.myDifficultyButtons.Add(button);
            screen.myUIButtons.Add(button.Need<TouchEvents>());
        }
    }
}

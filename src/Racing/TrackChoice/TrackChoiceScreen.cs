namespace Pao.Racing;

/// <summary>Five rugs on a wall, each a country to drive through.</summary>
static class TrackChoiceScreen
{
    /// <summary>Where the rugs hang in the drawing, and how long they are.</summary>
    const float Rail = 124, FirstRug = 380, RugsApart = 310, Length = 3.6f, Width = 2.7f;

    const float FloorY = -4.3f, StartX = -5.2f, DropHeight = 1.6f;

    public static void Build(SceneBuilder scene, SceneBehaviour screen, Wardrobe wardrobe, SceneBehaviour flag, SceneBehaviour[] races)
    {
        Artwork wall = scene.Draw("TrackChoice/rugs.svg", screen.GameObject, isSeenLater: true);
        GameObject floor = scene.Add("MeshPiece", screen.GameObject);
        floor.Add<EdgeCollider2D>(e => (e.Points, e.Material) = ([new(-14, FloorY), new(30, FloorY)], Ground.Material));
        GameObject start = scene.Add("start", screen.GameObject);
        start.LocalPosition = new Vector3(StartX, FloorY + DropHeight, 0);

        var choice = screen.GameObject.Add<DifficultyController>(c =>
        {
            (c.wardrobe, c.spawnPoint, c.flagScene, c.driveoffSound) = (wardrobe, start, flag, scene.Sound("rug-unrolls"));
            c.raceScenes = [.. races.Select(race => race.GameObject)];
        });
        var buttons = new SelectButtons(scene, wall, screen);
        for (int i = 0; i < races.Length; i++)
        {
            GameObject rug = wall.Piece($"rug-{i}");
            var button = buttons.Add<DifficultyButtonBehaviour>(
                UnlockCategory.Difficulty, i, new Vector2(FirstRug + RugsApart * i, Rail + Length * Screen.UnitsPerWorldUnit),
                new Vector2(Width, Length), holder =>
                {
                    rug.SetParent(holder);
                    rug.LocalScale = new Vector3(1, DifficultyButtonBehaviour.AtRest, 1);
                    return rug;
                });
            button.myController = choice;
            choice.myDifficultyButtons.Add(button);
        }
    }
}

/*
 * One menu serves for both steps: SelectWorld fills it with worlds, and choosing one calls
 * SelectLevel, which fills it anew with that world's levels. Show builds the canvas and its
 * buttons and knows nothing of worlds or levels; each option brings its own action. The field menu
 * holds the canvas built last, so that Close can remove it.
 */
using Mox.Kaprio;
using static Pao.Goos.LevelConfigScript;

namespace Pao.Goos;

/// <summary>Lists the worlds, then the levels of one, and plays whichever is chosen.</summary>
public sealed class DevLevelSelectScript : Component
{
    const int InARow = 6;

    static readonly Vector2 cell = new(270, 90);

    GameObject? menu;

    public void SelectWorld() =>
        Show("Select world", GooWorld.All.Select(world => (world.State.ToString(), (Action)(() => SelectLevel(world)))));

    /// <summary>
    /// Levels whose scene doesn't exist get no button, so nobody can choose one that can't be
    /// loaded.
    /// </summary>
    void SelectLevel(GooWorld world) => Show(world.State.ToString(), world.Levels.Where(level => Level.Exists(level.Scene))
        .Select(level => (level.Label == Intro ? "intro" : level.Label, (Action)(() => LevelLoadAnimation.LoadLevel(level.Scene)))));

    void Show(string title, IEnumerable<(string Name, Action Choose)> options)
    {
        // The old menu has to go before the field is overwritten, or nothing could close it any
        // more.
        Close();
        menu = GameObject.Assemble(() =>
        {
            var canvas = new GameObject(title);
            canvas.Add<Canvas>(c => (c.Kind, c.SortingOrder) = (CanvasKind.Screen, short.MaxValue));
            canvas.Add<TouchPane>();
            var grid = new GameObject("levels", canvas);
            // Six cells of 270 with five gaps of 10 make a row 1670 wide.
            grid.Add(new GridLayout
            {
                Columns = InARow,
                CellSize = cell,
                Spacing = new Vector2(10),
                FitsChildren = true,
            });
            DeveloperButton.Add(grid, $"{title}: close", cell).OnClick.AddListener(Close);
            foreach ((string name, Action choose) in options) DeveloperButton.Add(grid, name, cell).OnClick.AddListener(choose);
            return canvas;
        });
    }

    void Close()
    {
        if (menu != null) menu.Destroy();
    }
}

using Microsoft.Xna.Framework.Input;

namespace Pao.Goos.Journey;

/// <summary>Buttons joined by lines, and the goos who travel along these to whatever is tapped, and then go in.</summary>
public sealed class LevelSelectMenuScript : Component
{
    const float EnterTime = 0.5f;

    /// <summary>They hurry on a longer way: whoever has called them waits.</summary>
    const float LongestWalk = 4;

    /// <summary>In a second.</summary>
    public float speed = 15;

    /// <summary>The goos, on their way from button to button.</summary>
    public GameObject goo = null!;

    /// <summary>On a button of size 1, their own size and where they stand. A larger one makes them larger.</summary>
    public float size = 1;
    public Vector3 standing;

    /// <summary>What they do on the way, and while they wait.</summary>
    public required Animation moving, resting;

    /// <summary>Null where what it tells doesn't depend on the goos.</summary>
    public LevelSelectBubbleScript? bubble;
    public required MenuSfxScript sfxScript;
    public List<LevelButton> buttons = [];

    /// <summary>Something opens: nobody can be called elsewhere.</summary>
    bool loadingMap;

    Routine? walk;

    /// <summary>Their speed on the way: whoever is called again doesn't slow down.</summary>
    float pace;

    public bool IsWalking => walk is { IsDone: false };

    /// <summary>Where they stand, or are going to.</summary>
    public LevelButton selectedLevelButton { get; private set; } = null!;

    /// <summary>Whatever was tapped. A wanderer can be called back.</summary>
    /// <param name="enters">Goes in at the end of the way.</param>
    public void SelectedButton(LevelButton target, bool enters = true)
    {
        if (loadingMap || FindRoute(selectedLevelButton, target) is not { } route) return;
        walk?.Stop();
        sfxScript.PlayLevelSelectSound();
        walk = StartRoutine(Walk(route, enters));
    }

    /// <summary>Puts them there without any way.</summary>
    public void Place(LevelButton button)
    {
        selectedLevelButton = button;
        (goo.LocalPosition, goo.LocalScale) = (PlaceOn(button), new Vector3(SizeOn(button)));
        bubble?.MoveBubble(button);
    }

    /// <summary>What was open has been closed again.</summary>
    public void Return() => loadingMap = false;

    /// <summary>The shortest way over buttons that are awake; null if there is none.</summary>
    public static List<LevelButton>? FindRoute(LevelButton start, LevelButton goal)
    {
        var cameFrom = new Dictionary<LevelButton, LevelButton>();
        var cost = new Dictionary<LevelButton, float> { [start] = 0 };
        var open = new PriorityQueue<LevelButton, float>([(start, 0)]);
        while (open.TryDequeue(out LevelButton? current, out _))
        {
            if (current == goal) return ReconstructPath(cameFrom, current);
            foreach (LevelButton next in current.connectedButtons.Where(button => button.levelActive))
            {
                float way = cost[current] + HeuristicCostEstimate(current, next);
                if (cost.TryGetValue(next, out float known) && known <= way) continue;
                (cost[next], cameFrom[next]) = (way, current);
                open.Enqueue(next, way + HeuristicCostEstimate(next, goal));
            }
        }
        return null;
    }

    protected override void Start()
    {
        foreach (LevelNumbersLine line in buttons.SelectMany(button => button.levelNumbersLines)) line.UpdatePoints();
        goo.Need<AnimationPlayer>().Play(resting.Name);
    }

    protected override void Update()
    {
        if (Input.IsPressed(Keys.Enter)) selectedLevelButton.LoadLevel();
        int step = (Input.IsPressed(Keys.Right) ? 1 : 0) - (Input.IsPressed(Keys.Left) ? 1 : 0);
        if (step != 0 && buttons.ElementAtOrDefault(buttons.IndexOf(selectedLevelButton) + step) is { levelActive: true } neighbour)
            SelectedButton(neighbour, enters: false);
    }

    static float HeuristicCostEstimate(LevelButton start, LevelButton goal) => Vector3.Distance(start.LocalPosition, goal.LocalPosition);

    static List<LevelButton> ReconstructPath(Dictionary<LevelButton, LevelButton> cameFrom, LevelButton end)
    {
        List<LevelButton> path = [end];
        while (cameFrom.TryGetValue(path[0], out LevelButton? before)) path.Insert(0, before);
        return path;
    }

    Vector3 PlaceOn(LevelButton button) => button.LocalPosition + standing * button.size;

    float SizeOn(LevelButton button) => size * button.size;

    IEnumerator<Wait> Walk(List<LevelButton> route, bool enters)
    {
        AnimationPlayer player = goo.Need<AnimationPlayer>();
        pace = Math.Max(Math.Max(speed, pace), route.Zip(route.Skip(1), HeuristicCostEstimate).Sum() / LongestWalk);
        foreach (LevelButton next in route)
        {
            if (next == selectedLevelButton) continue;
            Vector3[] way = WayTo(next);
            selectedLevelButton = next;
            if (!player.IsPlayingNow(moving.Name)) player.Play(moving.Name);
            float seconds = Math.Max(0.1f, way.Zip(way.Skip(1), Vector3.Distance).Sum() / pace);
            goo.ScaleTo(SizeOn(next), seconds, Ease.Linear);
            yield return Wait.For(goo.MoveAlong(way, seconds, Ease.Linear, Space.Local));
            sfxScript.PlayMoveSound();
        }
        pace = 0;
        player.Play(resting.Name);
        bubble?.MoveBubble(selectedLevelButton);
        if (enters) yield return Wait.For(StartRoutine(ActivateButton(selectedLevelButton)));
    }

    IEnumerator<Wait> ActivateButton(LevelButton button)
    {
        loadingMap = true;
        yield return Wait.Seconds(EnterTime);
        yield return Wait.For(button.Enter());
    }

    /// <summary>Along the line between them, in whichever direction it was drawn.</summary>
    Vector3[] WayTo(LevelButton next)
    {
        LevelNumbersLine? line = selectedLevelButton.levelNumbersLines.Find(l => l.from == next || l.to == next);
        IEnumerable<Vector3> points = line is null ? [next.LocalPosition] : line.to == next ? line.points : line.points.Reverse();
        return [goo.LocalPosition, .. points.Skip(1).Select(point => point + PlaceOn(next) - next.LocalPosition)];
    }
}

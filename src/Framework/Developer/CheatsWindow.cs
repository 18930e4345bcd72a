using Microsoft.Xna.Framework.Input;
using Mox.Kaprio.App;

namespace Mox.Kaprio.Cheats;

/// <summary>Lists cheats for testers. A release build has none: the window takes itself away as it wakes.</summary>
public abstract class CheatsWindow : Component
{
    const float ItemHeight = 80, EdgeMarginX = 15, EdgeMarginY = 20, ItemSpace = 10;

    /// <summary>More don't fit on the screen.</summary>
    const int MostInColumn = 11;

    public readonly TrackedBool showCheats = new();

    /// <summary>For builds that must not be saved once a cheat was used; nothing asks yet.</summary>
    public static bool SkipCheatTestForSaving;

    /// <summary>On the button that opens it.</summary>
    public Label? statusText;

    readonly List<Cheat> CheatList = [];
    GameObject? window;

    public static TrackedBool CheatsUsed { get; } = new();

    public static TrackedBool BreakingCheatUsed { get; } = new();

    /// <summary>What developers want to see all the time.</summary>
    protected virtual string Status => GameObject.Scene.Name;

    public void HandleCheat(Cheat cheat)
    {
        if (cheat.Logic is not null)
        {
            if (cheat.ModifiesGame) CheatsUsed.Value = true;
            if (cheat.BreakingFunctionality) BreakingCheatUsed.Value = true;
            cheat.Logic();
        }
        showCheats.Value = false;
    }

    public void OpenCheats_OnCheatPressed() => showCheats.Value = !showCheats;

    /// <summary>Adds the cheats of a concrete window to an empty list.</summary>
    protected abstract void ListCheats(List<Cheat> cheats);

    protected override void Awake()
    {
        if (AppConfig.IsReleaseBuild) Destroy();
    }

    protected override void OnEnable()
    {
        CheatsOpenButton.OnCheatPressed += OpenCheats_OnCheatPressed;
        showCheats.OnValueChanged += Show;
    }

    protected override void Start() => CollectCheats();

    protected override void Update()
    {
        if (statusText != null && statusText.Text != Status) statusText.Text = Status;
        if (!Input.IsAnythingHeld) return;
        foreach (Cheat cheat in CheatList)
            if (cheat.EnablableByKey && Input.IsPressed(cheat.ActivationKey)
                && (cheat.RequiredModKey == Keys.None || Input.IsHeld(cheat.RequiredModKey)))
            {
                Log.Info($"CHEATS: Activated {cheat.Title} activation key {cheat.ActivationKey}");
                HandleCheat(cheat);
                return;
            }
    }

    protected override void OnDisable()
    {
        CheatsOpenButton.OnCheatPressed -= OpenCheats_OnCheatPressed;
        showCheats.OnValueChanged -= Show;
        Show(true, false);
    }

    void Show(bool before, bool visible)
    {
        if (window != null) window.Destroy();
        if (!visible) return;
        CollectCheats();
        window = GameObject.Assemble(LayoutCheats);
    }

    void CollectCheats()
    {
        CheatList.Clear();
        ListCheats(CheatList);
        if (RemoveFromRelease.Instance != null
            && RemoveFromRelease.Instance.GameObject.GetAllInChildren<FPSCounter>(includeInactive: true) is [var counter])
            CheatList.Add(new Cheat
            {
                Title = "FPSCounter " + (counter.GameObject.IsActive ? "off" : "on"),
                EnablableByKey = true,
                ActivationKey = Keys.F,
                ModifiesGame = false,
                BreakingFunctionality = false,
                Logic = () => counter.GameObject.IsActive = !counter.GameObject.IsActive,
            });
        CheatList.Add(new Cheat { Title = "Close", ModifiesGame = false, BreakingFunctionality = false });
    }

    /// <summary>
    /// Buttons in the middle, in as many columns as they need. A pane around them keeps fingers from the game, and drags the window.
    /// </summary>
    GameObject LayoutCheats()
    {
        var canvas = new GameObject("Cheats");
        canvas.Add<Canvas>(c => (c.Kind, c.SortingOrder) = (CanvasKind.Screen, short.MaxValue));
        canvas.Add<TouchPane>();
        Cheat[] shown = [.. CheatList.Where(cheat => cheat.IncludeInCheatsWindow)];
        int columns = 1 + shown.Length / MostInColumn; // with the title
        var item = new Vector2(Screen.Width * 0.9f / Math.Max(columns, 1.2f) - ItemSpace, ItemHeight);
        var list = new GameObject("list", canvas);
        list.Add(new GridLayout
        {
            Columns = columns,
            CellSize = item,
            FitsChildren = true,
            Padding = new Edges(EdgeMarginX, EdgeMarginX, EdgeMarginY, EdgeMarginY),
            Spacing = new Vector2(ItemSpace),
        });
        DeveloperButton.Add(list, "Cheats", item).Enabled = false;
        foreach (Cheat cheat in shown)
            DeveloperButton.Add(list, cheat.Title + (cheat.BreakingFunctionality ? " =B=" : ""), item)
                .OnClick.AddListener(() => HandleCheat(cheat));
        canvas.Add(new WindowDrag { window = list });
        return canvas;
    }

    sealed class WindowDrag : Component, IDrag
    {
        public required GameObject window;

        void IDrag.OnDrag(Gesture gesture) => window.Position += new Vector3(gesture.Delta, 0);
    }
}

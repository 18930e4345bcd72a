namespace Pao.Goos;

/// <summary>
/// The cord on which the moon and the crystal's place hang. A tap on its bead pushes them aside, to see what lies below, or fetches them
/// back. They also come when a crystal is on its way to them.
/// </summary>
public sealed class SlideMenuScript : Component
{
    const float SlideTime = 0.9f, WithCrystal = 3.05f, WithoutCrystal = 1.8f;

    /// <summary>Null where the level has none.</summary>
    public CollectableScript? crystal;

    /// <summary>Its arrow says which way they would go.</summary>
    public required GameObject bead;

    public bool menuState { get; private set; } = true;

    float openPlace;
    bool hasCrystal;

    float Way => crystal is null ? WithoutCrystal : WithCrystal;

    internal static void Build(Artwork sheet, CollectableScript? crystal)
    {
        GameObject sideMenu = sheet.Piece("side-menu"), bead = sheet.Piece("bead");
        if (crystal is null)
            foreach (GameObject end in (GameObject[])[sideMenu, bead]) end.LocalPosition += new Vector3(WithCrystal - WithoutCrystal, 0, 0);
        foreach (string piece in (string[])["slot", "gem", "pause", "bead"]) sheet.Piece(piece).SetParent(sideMenu);
        var menu = sideMenu.Add(new SlideMenuScript { crystal = crystal, bead = bead });
        bead.ShrinkOnPress().OnTap(menu, m => m.Toggle());
    }

    public void Toggle()
    {
        if (menuState) CloseMenu();
        else OpenMenu();
    }

    public void OpenMenu() => Slide(isOpen: true);

    public void CloseMenu() => Slide(isOpen: false);

    protected override void Awake() => openPlace = LocalPosition.X;

    protected override void Update()
    {
        if (hasCrystal || crystal is not { CollectiblePickedUpFirstTime: true }) return;
        hasCrystal = true;
        OpenMenu();
    }

    void Slide(bool isOpen)
    {
        menuState = isOpen;
        GameObject.MoveTo(Axis.X, isOpen ? openPlace : openPlace + Way, SlideTime, Ease.OutElastic, Space.Local);
        bead.RotateTo(isOpen ? 0 : 180, SlideTime);
    }
}

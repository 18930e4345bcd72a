namespace Pao.Racing;

/// <summary>
/// All that vehicles and chicks can wear. What was chosen outlives the scene, whose templates don't: it finds their successors.
/// </summary>
public sealed class Wardrobe : Component
{
    /// <summary>Helmets that light up tunnels.</summary>
    static readonly int[] lamps = [3, 6, 9];

    public required GameObject[] vehiclePrefabs, decorations;
    public required HelmetProperties[] helmets;

    public static Wardrobe Build(SceneBuilder scene, GameObject[] vehicles)
    {
        Artwork sheet = scene.Draw("Garage/helmets.svg", isSeenLater: true);
        sheet.GameObject.IsActive = false;
        return scene.Add(new Wardrobe
        {
            vehiclePrefabs = vehicles,
            decorations = DecorationBuilder.BuildAll(scene),
            helmets = [.. Enumerable.Range(0, VersionChangesController.currentHelmetsCount).Select(i => new HelmetProperties(
                Picture($"helmet-{i}"), Picture($"guest-{i}"), Picture($"helmet-{i}"), lamps.Contains(i) ? Picture("light") : null, i))],
        });

        Sprite? Picture(string piece) => sheet.Piece(piece).Need<SpriteRenderer>().Sprite;
    }

    /// <summary>Puts the chosen decorations and helmets on a vehicle, in place of those that it wears.</summary>
    public static void Dress(GameObject vehicle)
    {
        Log.Info($"ATTACHMENTS: Reload. Found {GeneralSettings.decorationAttachment.Count} attachments.");
        foreach (DecorationObjectBehaviour old in vehicle.GetAllInChildren<DecorationObjectBehaviour>(includeInactive: true))
            old.GameObject.DestroyNow();
        foreach (DecorationAttachPoint point in vehicle.GetAllInChildren<DecorationAttachPoint>(includeInactive: true))
            point.isInUse = false;
        for (int i = 0; i < GeneralSettings.decorationAttachment.Count; i++)
            if (FindAttachmentPointOfIndex(vehicle, GeneralSettings.decorationAttachPointIndex[i]) is { isInUse: false } point)
                Fit(GeneralSettings.decorationAttachment[i], point);
        foreach (HelmetBehaviour helmet in vehicle.GetAllInChildren<HelmetBehaviour>(includeInactive: true)) helmet.RefreshHelmets();
    }

    public static void Fit(GameObject decoration, DecorationAttachPoint point)
    {
        var fitted = decoration.Copy(point.GameObject).Need<DecorationObjectBehaviour>();
        fitted.AttachSelf(point);
        fitted.GameObject.IsActive = true;
        Log.Info($"ATTACHMENT: {fitted.Name} set to attachpoint#{point.attachPointIndex}");
    }

    static DecorationAttachPoint? FindAttachmentPointOfIndex(GameObject vehicle, int index)
    {
        List<DecorationAttachPoint> points = vehicle.GetAllInChildren<DecorationAttachPoint>(includeInactive: true);
        DecorationAttachPoint? point = points.Find(point => point.attachPointIndex == index);
        if (point is null) Log.Info($"ATTACHMENTS: Warning, attachPoint #{index} not found! Attachpoint likely lost during race.");
        return point;
    }

    protected override void Awake()
    {
        if (!GeneralSettings.playerVehicleIsOld) GeneralSettings.playerVehicle = vehiclePrefabs[GeneralSettings.playerVehicleIndex];
        GeneralSettings.helmet = helmets[GeneralSettings.helmet?.helmetIndex ?? 0];
        GeneralSettings.decorationAttachment =
            [.. GeneralSettings.decorationsWhenLeft.Select(name => Array.Find(decorations, decoration => decoration.Name == name)!)];
    }

    /// <summary>A single object that is still known would keep the whole scene in memory.</summary>
    protected override void OnDestroy()
    {
        GeneralSettings.decorationsWhenLeft = [.. GeneralSettings.decorationAttachment.Select(decoration => decoration.Name)];
        (GeneralSettings.playerVehicle, GeneralSettings.playerVehicleIsOld) = (null, false);
        GeneralSettings.decorationAttachment = [];
        GeneralSettings.race = new RaceResult();
    }
}

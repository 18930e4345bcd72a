namespace Pao.Racing;

/// <summary>Puts the chosen helmet on the eldest chick, and its sillier sisters on all that sit in the vehicle.</summary>
public sealed class HelmetsController : Component
{
    public required UIDragDropController dragDrop;

    /// <summary>The eldest chick.</summary>
    public required MannequinReactionsBehaviour mannequin;

    public required HelmetBehaviour mannequinHelmet;

    /// <summary>The first is worn while nobody has chosen.</summary>
    public List<HelmetSelectButtonBehaviour> helmetButtons = [];

    public List<HelmetBehaviour> Heads => GameObject.GetAllInChildren<HelmetBehaviour>();

    public void SetCurrentHelmet(HelmetProperties helmet)
    {
        Log.Info("HELMET: Snap to " + mannequinHelmet.Name);
        PutOn(helmet);
        mannequin.ReactToHelmet();
        dragDrop.ShowSnap(mannequinHelmet.Position);
    }

    protected override void Start()
    {
        Need<UnlockController>().UpdateUnlockableHelmetIndex();
        if (GeneralSettings.helmet is null) Log.Info("GARAGE: old helmet not found, selecting default one.");
        PutOn(GeneralSettings.helmet ?? helmetButtons[0].myHelmet);
    }

    /// <summary>What is worn isn't on its shelf.</summary>
    void PutOn(HelmetProperties helmet)
    {
        GeneralSettings.helmet = helmet;
        foreach (HelmetBehaviour head in Heads) head.RefreshHelmets();
        foreach (HelmetSelectButtonBehaviour button in helmetButtons) button.picture.IsActive = button.index != helmet.helmetIndex;
    }
}

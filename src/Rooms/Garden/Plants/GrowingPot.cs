namespace Pao.Rooms.Garden;

/// <summary>A pot out of which something else grows each time. It remembers what, under its object's name.</summary>
public abstract class GrowingPot : Component
{
    const float GrowingTime = 1;

    /// <summary>In the order in which they grow. The first one is the empty pot.</summary>
    public required List<GameObject> plants;

    public required AudioSource growSound, emptySound;

    /// <summary>How much the growing sound's pitch varies.</summary>
    public float pitchRange = 0.6f;

    int currPlantNum;
    GameObject currPlant = null!;

    /// <summary>Something is growing right now.</summary>
    public bool isAnimating { get; protected set; }

    public void OnShowPlantComplete() => isAnimating = false;

    protected override void Start()
    {
        currPlantNum = Preferences.Has(Name) ? Preferences.GetInt(Name) : Chance.Next(plants.Count);
        // It may have been stored when there were more plants, or as something else.
        if (currPlantNum < 0 || currPlantNum >= plants.Count) currPlantNum = 0;
        Show();
    }

    protected void GrowNext()
    {
        currPlant.StopTweens();
        currPlant.IsActive = false;
        currPlant.LocalScale = Vector3.One;

        currPlantNum = (currPlantNum + 1) % plants.Count;
        growSound.Pitch = 1 + pitchRange * (Chance.Float() - 0.5f);
        (currPlantNum == 0 ? emptySound : growSound).Play();
        Show();
    }

    void Show()
    {
        currPlant = plants[currPlantNum];
        isAnimating = true;
        currPlant.IsActive = true;
        Vector3 grown = currPlant.LocalScale;
        currPlant.LocalScale = new Vector3(0.2f, 0, 1);
        currPlant.ScaleTo(grown, GrowingTime, Ease.OutQuad).Then(this, nameof(OnShowPlantComplete));
        PrefsManager.SaveInt(Name, currPlantNum);
    }
}

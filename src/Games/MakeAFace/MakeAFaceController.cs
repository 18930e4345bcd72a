using Pao.Shell.Snowman;

namespace Pao.Games.MakeAFace;

/// <summary>Keeps the snowman as he was left, for the field of snow where he stands afterwards.</summary>
public sealed class MakeAFaceController : Component
{
    public required AttachmentCategory[] attachmentCategories;

    /// <summary>Its children are the places where something can be worn.</summary>
    public required GameObject attachables;

    bool wasTouched;

    public static MakeAFaceController? Instance { get; private set; }

    public AttachmentCategory[] AttachmentCategories => attachmentCategories;

    public void SaveState()
    {
        Preferences.SetInt(SavedSnowman.Exists, 1);
        foreach (GameObject place in attachables.Children)
        {
            if (place.Children.Count == 0)
            {
                Preferences.SetInt(SavedSnowman.Empty(place.Name), 1);
                continue;
            }
            Preferences.Delete(SavedSnowman.Empty(place.Name));
            GameObject worn = place.Children[0];
            if (worn.Get<Attachable>() is null) break;
            Preferences.SetString(SavedSnowman.Template(place.Name), worn.Name.Replace("(Clone)", ""));
            ExtendedPlayerPrefs.SetVector3(SavedSnowman.Position(place.Name), attachables.ToLocal(worn.Position));
            ExtendedPlayerPrefs.SetQuaternion(SavedSnowman.Rotation(place.Name), Upright(worn));
            if (place.Name != SnowmanFigure.Arms) continue;
            foreach ((int i, GameObject arm) in worn.Children.Index())
                ExtendedPlayerPrefs.SetQuaternion(SavedSnowman.Arm(i + 1), Upright(arm));
        }
        Preferences.Flush();
    }

    protected override void Awake()
    {
        if (Instance != null && Instance != this)
        {
            GameObject.Destroy();
            return;
        }
        Instance = this;
        EventManager.PlayAudio("Decorate");
    }

    protected override void OnEnable()
    {
        EventManager.StartListening(EventManager.OnAttach, NoteTouched);
        EventManager.StartListening(EventManager.ResetAllAttachments, NoteTouched);
    }

    protected override void OnDisable()
    {
        EventManager.StopListening(EventManager.OnAttach, NoteTouched);
        EventManager.StopListening(EventManager.ResetAllAttachments, NoteTouched);
    }

    /// <summary>Whoever only looks in must not undress the snowman who stands outside.</summary>
    protected override void OnDestroy()
    {
        if (Instance == this && wasTouched) SaveState();
    }

    void NoteTouched(Dictionary<string, object>? obj) => wasTouched = true;

    /// <summary>As it would be if the snowman stood still.</summary>
    Quaternion Upright(GameObject thing) => Quaternion.Inverse(attachables.Rotation) * thing.Rotation;
}

using Pao.Shell.Pictures;

namespace Pao.Games.Birthday;

/// <summary>
/// The camera of the party. It keeps the last few photos, over the next start of the app too, where the picture wall at home finds them.
/// </summary>
[Requires(typeof(AudioSource)), Requires(typeof(Animator))]
public sealed class PhotoCapture : MonoSingleReference<PhotoCapture>
{
    /// <summary>Objects on this layer are never in a photo.</summary>
    public const int Unseen = 30;

    /// <summary>With the number of the photo's place.</summary>
    public const string _fileNamePrefix = SavedPhotos.Party;

    /// <summary>Frames from one picture on the camera's screen to the next.</summary>
    const int PreviewEvery = 3;

    public int maxImagesToSave = 5;

    /// <summary>What the lens sees. It is off, so that no finger means things in its view.</summary>
    public required Camera eye;

    /// <summary>While it sounds, a photo ends it with a beat of its own.</summary>
    public AudioSource? ambAudio;

    public Clip? takePicWithSnare;

    public RenderTexture ret = new(800, 600);

    bool doCapture, canTakePhoto;

    /// <summary>A photo was kept, at the <see cref="SaveIndex"/>.</summary>
    public static event Action? OnCapture;

    /// <summary>Where the next photo goes: over the oldest one.</summary>
    public int SaveIndex { get; private set; }

    /// <summary>Neither it nor any part of it is ever in a photo.</summary>
    public static void LeaveOut(GameObject thing)
    {
        foreach (GameObject part in thing.SelfAndDescendants()) part.Layer = Unseen;
    }

    public void TakePhoto()
    {
        if (!canTakePhoto) return;
        canTakePhoto = false;
        Need<Animator>().Trigger("TakePhoto");
        if (ambAudio is not { IsPlaying: true } ambience)
        {
            Need<AudioSource>().Play();
            return;
        }
        Need<AudioSource>().PlayOneShot(takePicWithSnare);
        ambience.Stop();
    }

    /// <summary>The bird is out.</summary>
    public void Capture() => doCapture = true;

    protected override void ReferenceAwake()
    {
        int last = Preferences.GetInt(_fileNamePrefix + "LastIndex", -1);
        SaveIndex = last >= 0 && last < maxImagesToSave - 1 ? last + 1 : 0;
    }

    /// <summary>Whoever left in the middle of a photo can take another.</summary>
    protected override void OnEnable() => (canTakePhoto, doCapture) = (true, false);

    protected override void OnAfterRender()
    {
        if (doCapture || Time.Frame % PreviewEvery == 0) eye.Render(ret);
        if (!doCapture) return;
        doCapture = false;
        SavedPhotos.Save(_fileNamePrefix + SaveIndex, ret.Take(), _fileNamePrefix);
        Preferences.SetInt(_fileNamePrefix + "LastIndex", SaveIndex);
        Log.Info($"Saved picture to index: {SaveIndex}");
        OnCapture?.Invoke();
        SaveIndex = (SaveIndex + 1) % maxImagesToSave;
        canTakePhoto = true;
    }

    protected override void OnDestroy()
    {
        ret.Release();
        base.OnDestroy();
    }
}

using Mox.Kaprio.Analytics;

namespace Pao.Games.ISpy;

/// <summary>
/// Opens the trunk on one place after the other, in an order that luck made, and round again for as long as a child likes.
/// </summary>
public sealed class ISpyController : Component
{
    public required GameKit kit;
    public required ISpyUIController uiControllerScript;

    /// <summary>The lid, which closes one place and opens on the next.</summary>
    public required Animator animator;

    public GameObject[] gameRooms = [];
    public required Clip introClip1, introClip2, roomFinishedClip;

    public int roomIndex;

    Routine? intro;

    /// <summary>The rules were whispered. From then on searches begin sooner.</summary>
    public bool introPlayed { get; private set; }

    public void Begin()
    {
        Chance.Shuffle<GameObject>(gameRooms);
        animator.Play("Opening");
        intro = StartRoutine(GameIntro());
    }

    public void SkipIntro()
    {
        if (introPlayed) return;
        intro!.Stop();
        uiControllerScript.audioSource.Stop();
        introPlayed = true;
    }

    public void FinishRoom() => StartRoutine(RoomFinished());

    public void RoomDisable()
    {
        gameRooms[roomIndex].IsActive = false;
        roomIndex = (roomIndex + 1) % gameRooms.Length;
    }

    public void RoomEnable() => gameRooms[roomIndex].IsActive = true;

    IEnumerator<Wait> GameIntro()
    {
        StartRoutine(NextRoom());
        yield return Wait.Seconds(4.5f);
        uiControllerScript.magnifyingGlass.IsActive = true;
        uiControllerScript.hintAnimator.Play("MagnifyingGlassSweep");
        uiControllerScript.audioSource.PlayOneShot(introClip1);
        yield return Wait.Seconds(introClip1.Length);
        uiControllerScript.audioSource.PlayOneShot(introClip2);
        yield return Wait.Seconds(4);
        introPlayed = true;
    }

    IEnumerator<Wait> NextRoom()
    {
        yield return Wait.Seconds(4);
        uiControllerScript.AnimateUI();
        yield return Wait.Seconds(2);
        uiControllerScript.magnifyingGlass.IsActive = true;
    }

    IEnumerator<Wait> RoomFinished()
    {
        Analytics.Event("minigameCompleted", ("contentName", "mg_ISpyGame"));
        kit.Celebrate();
        uiControllerScript.magnifyingGlass.IsActive = false;
        yield return Wait.Seconds(3);

        uiControllerScript.audioSource.PlayOneShot(roomFinishedClip);
        uiControllerScript.AnimateUI();
        foreach (ISpyInteractable thing in gameRooms[roomIndex].GetAllInChildren<ISpyInteractable>()) thing.ResetInteractable();
        yield return Wait.Seconds(2.5f);

        animator.Trigger("RoomChange");
        yield return Wait.Seconds(6);
        kit.GoOn();
        StartRoutine(NextRoom());
    }
}

/// <summary>What the lid does on its way.</summary>
[Requires(typeof(AudioSource))]
public sealed class RoomTransitionEvents : Component
{
    public required ISpyController iSpyController;

    public void PlayAudioClip(string clip) => Need<AudioSource>().PlayOneShot(GameObject.GetInParents<SoundShelf>()!.Find(clip));

    public void CloseRoom() => iSpyController.RoomDisable();

    public void OpenRoom() => iSpyController.RoomEnable();
}

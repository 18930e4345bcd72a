namespace Pao.Games.Birthday;

/// <summary>Lets the guest before the camera take one pose after the other, until they are tired of standing still.</summary>
[Requires(typeof(AudioSource))]
public sealed class PoseSelector : Component
{
    public required GameController party;
    public float timeToExhaustion = 9;

    int _poseIndex;
    bool _wasExhausted;
    float stands;

    Animator Animator => party.Guest.Animator;

    int Pose => (int)Animator.Get("Pose");

    public void NextPose()
    {
        if (Pose != 0 && Animator.CurrentState != $"pose-{Pose}") return;
        int count = (int)Animator.Get("NumOfPoses");
        if (!_wasExhausted || _poseIndex == count) _poseIndex = _poseIndex % count + 1;
        _wasExhausted = false;
        stands = 0;
        Animator.Set("Pose", _poseIndex);
        Need<AudioSource>().Play();
    }

    protected override void OnEnable() => (_poseIndex, _wasExhausted) = (0, false);

    protected override void Update()
    {
        if (Pose == 0) return;
        stands += Time.Delta;
        if (stands < timeToExhaustion) return;
        _wasExhausted = true;
        Animator.Set("Pose", 0);
        Animator.Trigger("PoseExhaustion");
    }

    protected override void OnDisable()
    {
        foreach (Character guest in party.allCharacters) guest.Animator.Set("Pose", 0);
    }
}

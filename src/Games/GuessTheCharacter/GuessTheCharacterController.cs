using Mox.Kaprio.Analytics;

namespace Pao.Games.GuessTheCharacter;

/// <summary>The machine: a tap brings somebody under a sheet, and the next one puts them away again.</summary>
[Requires(typeof(Animator))]
public sealed class GuessTheCharacterController : Component
{
    public const string Reveal = "RevealCharacter", Activate = "ActivateMachine", Reset = "Reset", HasCharacter = "HasCharacter";

    public List<Character> characters = [];

    /// <summary>
    /// What the machine blows out: the sheet, and who is under it. The animator keeps it too small to be seen until then.
    /// </summary>
    public required GameObject character;

    public required GameObject characterHolder, sheet;
    public CharacterInteraction characterInteraction = null!;

    /// <summary>Taps on the sheet so far.</summary>
    public int revealStep;

    Character? _currentCharacter;
    GameObject? _activeCharacter;
    CharacterData? _characterData;
    bool _isReady;

    Animator Animator => field ??= Need<Animator>();

    public CharacterData? CharacterData => _characterData;

    public GameObject? ActiveCharacter => _activeCharacter;

    public bool IsReady => _isReady;

    /// <summary>Nobody can be unveiled while they are on their way back.</summary>
    public bool IsPuttingAway => !Animator.IsSet(Reveal);

    public void OnEnterView()
    {
        Animator.Set(Reveal, true);
        Animator.Trigger(Activate);
    }

    public void OnTap()
    {
        if (characterInteraction.IsAnimating) return;
        RevealCharacter();
        Analytics.Event("GuessTheCharacter_MachineTap");
    }

    public void RevealCharacter()
    {
        if (!_isReady)
        {
            HideCharacter();
            return;
        }
        _isReady = false;
        revealStep = 0;
        characterHolder.ClearChildren();

        _currentCharacter = Chance.Pick(characters.FindAll(candidate => candidate != _currentCharacter));
        _activeCharacter = _currentCharacter.GameObject.Copy(characterHolder);
        var copy = _activeCharacter.Need<Character>();
        _characterData = copy.CharacterData;
        _activeCharacter.LocalScale = new Vector3(-copy.CustomScale, copy.CustomScale, copy.CustomScale);
        _activeCharacter.LocalPosition = _characterData.Position;
        _activeCharacter.LocalRotation = Quaternion.Identity;
        sheet.LocalPosition = _characterData.SheetPosition;
        Animator.Set(HasCharacter, true);
    }

    public void HideCharacter()
    {
        if (!AnimatorIsPlaying()) Animator.Set(Reveal, false);
    }

    public void OnCharacterHidden()
    {
        _isReady = true;
        Animator.Set(HasCharacter, false);
        EventManager.TriggerEvent(EventManager.ResetSheet);
        Animator.Set(Reveal, true);
    }

    public bool AnimatorIsPlaying() => Animator.NormalizedTime < 1;

    protected override void OnEnable() => _isReady = true;

    protected override void OnDisable()
    {
        Animator.Trigger(Reset);
        // They stay in their place until then: nothing may become a root while the scene's roots are switched off.
        foreach (GameObject child in characterHolder.Children) child.Destroy();
    }
}

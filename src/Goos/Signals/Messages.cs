namespace Pao.Goos;

/// <summary>
/// Every name by which goos and devices talk to each other. Whoever has a method of the name answers; what a message carries stands
/// beside it. New ones get their line here.
/// </summary>
public static class Messages
{
    // On and off: buttons, timers and levers send these, and most devices count them.
    public const string Activate = nameof(Activate);
    public const string Deactivate = nameof(Deactivate);

    // To a goo
    public const string PlaySound = nameof(PlaySound);   // string: What it voices, such as "ButtonPressed".
    public const string PlayAnimation = nameof(PlayAnimation);   // string: The feeling that its face shows.
    public const string StopAnimation = nameof(StopAnimation);   // The feeling ends with its round.
    public const string StopGoalJump = nameof(StopGoalJump);   // It has left the bath.
    public const string EnableSound = nameof(EnableSound);
    public const string DisableSound = nameof(DisableSound);   // Silent while the game rests.
    public const string EnableTouch = nameof(EnableTouch);
    public const string DisableTouch = nameof(DisableTouch);
    public const string LoseTouch = nameof(LoseTouch);   // Whoever holds it lets go.
    public const string Nudge = nameof(Nudge);   // Vector3: A push in this direction.
    public const string NudgeRaw = nameof(NudgeRaw);   // Vector2: A push with this force.
    public const string SetDrag = nameof(SetDrag);   // float
    public const string SetOriginalDrag = nameof(SetOriginalDrag);
    public const string Jump = nameof(Jump);   // It flies along a jump track.
    public const string Stun = nameof(Stun);   // Vector2: It is thrown this way and dizzy.
    public const string ReactToWeb = nameof(ReactToWeb);   // GameObject: It keeps looking at this web.
    public const string SturdyWallBreak = nameof(SturdyWallBreak);   // float: She broke through; she rests for so many seconds.
    public const string GooeyEnterFunnel = nameof(GooeyEnterFunnel);   // float
    public const string GooeyEnterPipe = nameof(GooeyEnterPipe);   // float
    public const string GooeyExitPipe = nameof(GooeyExitPipe);   // float

    // Fire and blasts
    public const string EnteredFire = nameof(EnteredFire);   // int: The burning thing that touches it now.
    public const string LeftFire = nameof(LeftFire);   // int
    public const string LightOff = nameof(LightOff);   // To a thing and all it carries.
    public const string StartBurntimer = nameof(StartBurntimer);
    public const string Explode = nameof(Explode);
    public const string Leak = nameof(Leak);

    public const string BossStart = nameof(BossStart);   // Somebody has come; the sneezing begins.

    // Doors and machines
    public const string RegisterTrigger = nameof(RegisterTrigger);   // GameObject: This button works the machine.
    public const string Lock = nameof(Lock);   // Ignore presses.
    public const string Unlock = nameof(Unlock);
    public const string DoorLimitHit = nameof(DoorLimitHit);   // int: The end that the door has reached.
    public const string GearPlaced = nameof(GearPlaced);
    public const string ChangeGearSpeed = nameof(ChangeGearSpeed);   // float
    public const string OverrideActivation = nameof(OverrideActivation);
    public const string OverrideDoorStop = nameof(OverrideDoorStop);
    public const string SigilOn = nameof(SigilOn);
    public const string SigilOff = nameof(SigilOff);
    public const string StopGearSound = nameof(StopGearSound);
    public const string EnableButton = nameof(EnableButton);
    public const string LeafEnter = nameof(LeafEnter);
    public const string LeafExit = nameof(LeafExit);
    public const string SetTarget = nameof(SetTarget);   // GameObject: Where a spark flies.
    public const string Stick = nameof(Stick);   // Sticky holds it.
    public const string Unstick = nameof(Unstick);
    public const string Teleport = nameof(Teleport);   // GameObject: This key was snatched, and has to lie somewhere again.
    public const string Vanish = nameof(Vanish);
    public const string Unvanish = nameof(Unvanish);
    public const string WallUp = nameof(WallUp);   // bool[]: Top, right, bottom and left of a maze's cell.
    public const string PlayCreationSound = nameof(PlayCreationSound);   // A web is whole again.

    // The shaggy one
    public const string PlayMoveAnimation = nameof(PlayMoveAnimation);   // string
    public const string Growl = nameof(Growl);
    public const string SteamHit = nameof(SteamHit);
    public const string LockDefaultEyes = nameof(LockDefaultEyes);
    public const string FadeInGrumloeMusic = nameof(FadeInGrumloeMusic);
    public const string FadeOutGrumloeMusic = nameof(FadeOutGrumloeMusic);

    // The level and the map
    public const string ShowMenu = nameof(ShowMenu);   // To the camera: the bath is full.
    public const string DisableEvents = nameof(DisableEvents);   // To the camera: touches rest until the scene changes.
    public const string FadeOut = nameof(FadeOut);
    public const string TransitionConfirmation = nameof(TransitionConfirmation);   // A goo has arrived where it was sent.
}

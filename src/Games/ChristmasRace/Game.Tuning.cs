namespace Pao.Games.ChristmasRace;

/// <summary>Everything about a race that can be set, also while it runs.</summary>
public sealed partial class Game
{
    /// <summary>Half of the road's.</summary>
    public float roadWidth = 6;

    /// <summary>The one to start with, and then the present one.</summary>
    public float forwardSpeed = 165;

    public float forwardSpeedIncrease = 10, speedIncreaseTime = 2, horizontalSpeed = 6;
    public float crashProtectionTime = 1.5f, stoppingSpeed = 0.5f, waitAfterCollision = 1, speedUpAfterCollision = 1;
    public float waitForEndVoice = 4;
    public int fixedTimeStep = 30;

    public CameraPreset cameraPreset;

    /// <summary>Whether walls of snow line the road.</summary>
    public bool showBanks = true;

    /// <summary>Where the sky hangs, and how large.</summary>
    public float backgroundY = 42, backgroundZ = 190, backgroundScale = 20;

    /// <summary>How little things on the road lean aside with their place in the picture.</summary>
    public float itemBillboardBend = 100;

    /// <summary>What stands beside the road faces a point so far behind the camera and above it.</summary>
    public float decorationBillboardBendZ = 25, decorationBillboardBendY = 2;

    /// <summary>Things grow out of the snow over this way from their spawner.</summary>
    public float curveDistance = 20;
    public Curve riseCurve = Curve.Through((0, 0), (0.6f, 1.12f), (0.8f, 0.96f), (1, 1));

    /// <summary>How what is thrown off the road flies, and how high.</summary>
    public Curve launchCurve = Curve.Through((0, 0), (0.4f, 1), (1, -0.4f));
    public float launchHeight = 5;

    /// <summary>Where a shoe rests for a moment, so that everybody sees what it is: parts of the screen.</summary>
    public float itemXPosition = 0.25f, itemYPosition = 0.42f;

    /// <summary>It rests there where the vehicle isn't.</summary>
    public bool toOppositeSide = true;

    /// <summary>How much larger it is there than on a foot.</summary>
    public float itemSize = 2.6f;

    public Ease toCenterCurve = Ease.OutCubic, toInventoryCurve = Ease.InQuad;

    /// <summary>Seconds of a shoe's way, of its rest, and of a lost one's flight.</summary>
    public float moveTime = 0.5f, waitTime = 1, flyTime = 1.5f;

    /// <summary>How a lost shoe flies, in heights of the screen.</summary>
    public Curve loseItemCurve = Curve.Through((0, 0), (0.35f, 0.5f), (1, -0.7f));

    /// <summary>How large a shoe is on a foot, of the size that it is drawn in.</summary>
    public float inventoryItemScale = 0.84f;

    /// <summary>The shoes that are still missing.</summary>
    public Color uncollectedColor = new(222, 212, 240, 120);

    /// <summary>The last three are parts of the first.</summary>
    public float masterVolume = 1, movingVolume = 0.6f, effectVolume = 1, voiceVolume = 1;

    /// <summary>How much higher the motor sounds at full speed, and lower at rest.</summary>
    public float movingPitchBend = 0.1f;
}

namespace Pao.Games.Disco;

public sealed partial class DiscoController
{
    /// <summary>Adds to the disco, piece by piece.</summary>
    public void RavavDancing(int clickCount)
    {
        isJumping = false;
        IncreaseSpeed();
        switch (clickCount)
        {
            case 3:
                accessories[0].IsActive = false;
                accessories[1].IsActive = true;
                MouthOpen(true);
                break;
            case 5:
                MouthHappy(true);
                ChangeFloorColor();
                break;
            case 7:
                MouthHappy(true);
                ShowDiscoBall(discoBalls[0], true);
                break;
            case 8:
                MouthHappy(true);
                ShowLight(light, true);
                break;
            case 9:
                accessories[2].IsActive = true;
                MouthHappy(true);
                break;
            case 11:
                MouthHappy(true);
                ShowDiscoBall(discoBalls[1], true);
                break;
            case 13 when !isBlinking:
                MouthOpen(true);
                Log.Info("Set floor to blink");
                BlinkingFloorColor();
                break;
            case 14:
                MouthOpen(true);
                ShowDiscoBall(discoBalls[1], true);
                break;
            case 15:
                accessories[3].IsActive = true;
                MouthHappy(true);
                break;
            case 16:
                MouthHappy(true);
                light.Need<Animator>().Set("lightOn", true);
                break;
            case 17:
                MouthHappy(true);
                vinyls[0].IsActive = true;
                break;
            case 18:
                MouthOpen(true);
                ShowStrobo(stroboLight, true);
                break;
            case >= FreeDance:
                DanceFreely();
                break;
        }
    }

    void DanceFreely()
    {
        switch (Chance.Next(5))
        {
            case 1:
                MouthHappy(true);
                DoTrick("spagaatti");
                break;
            case 2:
                MouthHappy(true);
                DoTrick("headstand");
                break;
            case 3:
                DoTrick("jump");
                MouthOpen(true);
                break;
            case 4:
                MouthHappy(true);
                break;
        }
    }
}

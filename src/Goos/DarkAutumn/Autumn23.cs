namespace Pao.Goos.DarkAutumn;

/// <summary>Eldur's sneezes follow bouncy everywhere. Let him out, stand behind the dry bush, and Eldur burns it for you.</summary>
sealed class Autumn23 : Level
{
    public override void Build(LevelBuilder level)
    {
        FlameScript2 bush = level.CampBush("bush");
        string gone = CampBushBuilding.Burnt("bush");
        foreach (string side in level.Plan.AddSides("bush")) level.Riddle.When(side, GooKind.Bouncy, (now, _) => now.Do(gone));

        FlameThrowerScript eldur = level.Sneezer("eldur", at: null);
        level.WhenGoosAreThere(goos => eldur.target = goos[GooKind.IndexOf(GooKind.Bouncy)]);
        // A real fire! He forgets to sneeze.
        bush.activateParentOnActivation = true;
        bush.GameObject.Parent!.Add(new ConverterScript { target = eldur.GameObject, activationTo = Messages.Deactivate });

        level.Rock("loaf", "loaf"); // bouncy hides behind it
    }
}

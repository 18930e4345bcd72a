namespace Pao.Goos.DarkAutumn;

/// <summary>Embers puff everybody far back; bouncy only hops. The button lies among them.</summary>
sealed class Autumn16 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Embers("embers");
        level.Button("button-1", opens: level.Door("gate", staysOpen: true));
    }
}

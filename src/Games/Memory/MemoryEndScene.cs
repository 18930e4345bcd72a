/*
 * Furnishes the garden for the end of the game with a tower of laundry that can be tapped to
 * wobble, and a friend on its top fold. The finale begins when the kit's OnSeen fires, and the
 * again button leads back to the choice of baskets.
 */
namespace Pao.Games.Memory;

/// <summary>All folded. Who would have thought that the tower stands?</summary>
public sealed class MemoryEndScene : WashingDay
{
    protected override void Furnish(SceneBuilder scene, Artwork garden, GameKit kit)
    {
        garden.Piece("basket").IsActive = false;
        Artwork laundry = scene.Draw("tower.svg", garden.GameObject);
        laundry.GameObject.LocalPosition = new Vector3(0, 0.3f, 0);
        GameObject tower = laundry.Piece("tower");
        tower.AddSound(scene.Sound("wobble"));
        tower.Add<Animator>(a =>
        {
            a.State("Breathing", GardenLife.Breathe);
            a.State("Wobbling", GardenLife.Wobble).To("Breathing").Fade(0.3f);
        });
        // The name must match the state added above, and the animator must already be there,
        // because PlayAnimation requires one.
        tower.AddOnTap(new PlayAnimation { animName = "Wobbling" }, p => p.PlayAnim());

        Character climber = scene.Friend("pytt", laundry.Piece("fold-8"));
        climber.LocalPosition = new Vector3(0, 0.4f, 0);
        var finale = scene.Add(new Finale
        {
            kit = kit,
            dancers = [scene.Friend("nuli", 560, 850, garden.GameObject), scene.Friend("silke", 1340, 850, garden.GameObject)],
            climber = climber,
        });
        kit.OnSeen.Add(finale, f => f.Begin());
        kit.again.OnTap(scene.Add(new ChangeScene { ChangeTo = new SceneReference(new MemoryScene().Path) }), c => c.LoadScene());
        View.GameObject.Add<CameraZoom>();
        // Two units back, which CameraZoom's default moveAmount of 2 makes up again.
        View.GameObject.LocalPosition -= new Vector3(0, 0, 2);
    }
}

/*
 * Silke builds the moth, hangs the light and the hum on her, and then builds a flower for each
 * "night-" mark in the plan. A flower's area waits for an object with her name and sends Activate
 * to the flower's look, which holds the opening animation. The bath must exist beforehand, since
 * its goal gets the moth among the objects to activate; LightFromAbove then carries her there.
 */
namespace Pao.Goos;

public static class SilkeBuilding
{
    /// <summary>
    /// Both the moth's object name and the name the flowers wait for: if the two differed, no
    /// flower would open.
    /// </summary>
    const string Moth = "Silke", Open = "nightflower-open";

    extension(LevelBuilder level)
    {
        /// <summary>A moth that follows the finger with her lantern. Where she flies, night flowers open and stay lit.</summary>
        /// <param name="mark">A circle where she waits. The flowers are marked "night-1", "night-2" and so on.</param>
        public void Silke(string mark)
        {
            GameObject moth = level.Scene.Add(Moth, level.Things);
            (moth.Position, moth.Layer) = (new Vector3(level.Plan.Spot(mark), 0), GooLayers.Touchable);
            level.Look("moth", moth).Add<SqueezeEffect>();
            moth.Add(new CircleCollider2D { Radius = 1.2f, IsTrigger = true });
            moth.Add(new SimpleDrag { speed = 7 });
            moth.Add(new AudioSource { Clip = level.Sound("hum"), Loop = true, PlayOnAwake = true });
            moth.Add<LevitationSoundScript>();
            level.Light(moth, 9);
            GameObject bath = level.Things.Find(LevelBuilder.Bath)!;
            moth.Add(new LightFromAbove { bath = bath });
            bath.Need<GoalScript>().objectsToActivate.Add(moth);
            foreach (string flower in level.Plan.Marks.Where(name => name.StartsWith("night-")).ToArray()) level.NightFlower(flower);
        }

        void NightFlower(string mark)
        {
            GameObject flower = level.Thing("nightflower", mark);
            GameObject look = flower.Children[0];
            level.Light(look.FindAnywhere(Open)!, 6);
            // The open look appears at a fifth of its size and springs to full size in 0.6
            // seconds. The sound at 0.1 calls PlaySound by name, so SimpleAnimationScript has to
            // sit on the same object.
            look.Add<AnimationPlayer>(p => p.Add(new Animation("open").Show(Open, (0, true))
                .Scale(Open, (0, 0.2f), (0.6f, 1, Ease.OutBack)).At(0.1f, nameof(SimpleAnimationScript.PlaySound), level.Sound("flower")))
                .PlaysByItself = false);
            look.Add<SimpleAnimationScript>();
            level.Area(flower);
            level.Light(flower, 3);
            // Goos that pass don't open the flower, and after the moth's first visit the script is
            // off, so the opening isn't played again.
            flower.Add(new MessageScript
            {
                message = Messages.Activate,
                targetObject = look,
                requiredNameOnTriggerEnter = Moth,
                disableThisAfterFirstSend = true,
            });
        }
    }
}

/// <summary>Once all lie in the bath, she flies up from behind them.</summary>
sealed class LightFromAbove : Component
{
    static readonly Vector3 above = new(0, 3.5f, 0);

    public required GameObject bath;

    public void Activate() => GameObject.MoveTo(bath.Position + above, 1.5f, Ease.InOutSine);
}

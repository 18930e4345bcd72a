namespace Pao.Goos;

public static class DoormatBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mark">A circle. To the riddle, whoever has been there has done "<paramref name="mark"/> crossed".</param>
        public PlayAnimationOnEnter Doormat(string mark, AnimationPlayer animated, string animation, string sound)
        {
            GameObject mat = level.Thing("doormat", mark);
            level.Area(mat);
            var script = mat.Add(new PlayAnimationOnEnter { animated = animated, animationName = animation, sound = level.Sound(sound) });
            level.Riddle.When(mark, null, (now, _) => now.Do(mark + " crossed"));
            level.Riddle.Sign(mark + " crossed", () => script.hasPlayed);
            return script;
        }
    }
}

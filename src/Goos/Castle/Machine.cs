namespace Pao.Goos.Castle;

static class MachineBuilding
{
    extension(LevelBuilder level)
    {
        /// <summary>One of the castle's huge machines, which do the smallest things when they are tapped.</summary>
        /// <param name="piece">Of the level's drawing.</param>
        /// <param name="sound">Of the small thing, which it does at <paramref name="when"/>.</param>
        public void Machine(string piece, Animation work, string sound, float when)
        {
            GameObject machine = level.Stage.Piece(piece);
            work.At(0, nameof(SimpleAnimationScript.PlaySound), level.Sound("gear-turns"));
            work.At(when, nameof(SimpleAnimationScript.PlaySound), level.Sound(sound));
            machine.Add<AnimationPlayer>().Add(work).PlaysByItself = false;
            machine.OnTap(machine.Add<SimpleAnimationScript>(), m => m.Activate());
        }
    }
}

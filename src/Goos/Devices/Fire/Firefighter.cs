namespace Pao.Goos;

static class Firefighter
{
    extension(GameObject gooey)
    {
        /// <summary>He is proud, and hot.</summary>
        public void PutFireOut()
        {
            gooey.Send(Messages.PlaySound, "PutFireOut");
            gooey.Send(Messages.PlayAnimation, "fire", required: false);
        }
    }
}

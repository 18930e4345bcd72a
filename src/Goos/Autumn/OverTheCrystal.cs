namespace Pao.Goos.Autumn;

static class OverTheCrystal
{
    extension(GameObject thing)
    {
        /// <summary>Hides a crystal that lies under it, and whoever comes there.</summary>
        public void HideWhatLiesBelow() => thing.PutAt(1);
    }
}

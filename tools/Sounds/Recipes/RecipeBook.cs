namespace Pao.Tools.Sounds;

/// <param name="Name">Also the file's name.</param>
record Recipe(string Name, SoundKind Kind, Func<float[]> Make);

/// <summary>The sounds of one folder.</summary>
record RecipeBook(string Folder, params Recipe[] Recipes)
{
    public static readonly RecipeBook[] All = [BathroomSounds.Book, BathroomSounds.Tunes, CastSounds.Book, KitchenSounds.Book, KitchenSounds.Tunes, LivingRoomSounds.Book, LivingRoomSounds.Evening, ShellSounds.Boot, ShellSounds.Splash, BedroomSounds.Book, BedroomSounds.Tunes, GardenSounds.Book, GardenSounds.Tunes, HallSounds.Book, HallSounds.Tunes];
}

using System.Globalization;

namespace Pao.Games.PresentRunner;

/// <summary>The pieces of track of all kinds, made when they are first needed and used again.</summary>
public sealed class GenericMultiPrefabPool : Pool<Platform>
{
    /// <summary>One for each kind; the first stands in for kinds that are missing.</summary>
    public required List<Platform> _objectPrefabList;

    /// <summary>What the pieces are made to look like.</summary>
    public required Sprite[] _tiles;

    public int PrefabAmount => _objectPrefabList.Count;

    public Platform? GetPooledObject(int kind) =>
        TakeFree(piece => piece.Index == kind) ?? (_shouldGrow ? AddItemToPool(kind, true) : null);

    public Platform AddItemToPool(int kind, bool activate)
    {
        Platform item = AddCopy(_objectPrefabList.Find(candidate => candidate.Index == kind) ?? _objectPrefabList[0], activate);
        ChangeTilesetSprites(item.GameObject);
        return item;
    }

    /// <summary>Each picture called "…Tileset…3…" gives way to the third of <see cref="_tiles"/>, counted from 0.</summary>
    public void ChangeTilesetSprites(GameObject piece)
    {
        foreach (GameObject child in piece.Children)
        {
            Change(child);
            foreach (GameObject grandchild in child.Children) Change(grandchild);
        }
    }

    void Change(GameObject part)
    {
        if (part.Get<SpriteRenderer>() is not { Sprite: { } sprite } renderer || !sprite.Name.Contains("Tileset")) return;
        string number = string.Concat(sprite.Name.SkipWhile(c => !char.IsAsciiDigit(c)).TakeWhile(char.IsAsciiDigit));
        renderer.Sprite = _tiles[int.Parse(number, CultureInfo.InvariantCulture)];
    }
}

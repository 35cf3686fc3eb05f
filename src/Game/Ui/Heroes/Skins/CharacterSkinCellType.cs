namespace Skyline.Ui.Heroes.Skins;

/// <summary>What a skin's cell offers.</summary>
public enum CharacterSkinCellType
{
    Obtained = 0,

    /// <summary>Free to take.</summary>
    Get = 1,
    Cash = 2,
    Ad = 3,

    /// <summary>Locked behind a goal or a progression reward.</summary>
    Goal = 4,
}

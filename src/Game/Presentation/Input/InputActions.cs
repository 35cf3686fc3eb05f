namespace Skyline.Presentation.Input;

/// <summary>The names of all input actions that are not skill families.</summary>
public static class InputActions
{
    public const string Left = "Left";
    public const string Right = "Right";
    public const string Up = "Up";
    public const string Down = "Down";

    public const string PreviousHero = "PreviousHero";
    public const string NextHero = "NextHero";

    /// <summary>Frees the pointer during play for as long as it is held.</summary>
    public const string FreePointer = "FreePointer";

    /// <summary>Frees the pointer during play, or captures it again.</summary>
    public const string TogglePointer = "TogglePointer";

    /// <summary>Closes a window.</summary>
    public const string Back = "Back";

    /// <summary>Presses the control that has the focus.</summary>
    public const string Submit = "Submit";

    public const string PreviousTab = "PreviousTab";
    public const string NextTab = "NextTab";

    /// <summary>Talk, use or open.</summary>
    public const string Use = "Use";

    public const string HeroSense = "HeroSense";
    public const string Settings = "Settings";
    public const string Heroes = "Heroes";
    public const string Progression = "Progression";
    public const string Shop = "Shop";
    public const string DailyRewards = "DailyRewards";

    /// <summary>The actions that select the waiting heroes, in the order of their cards.</summary>
    public static IReadOnlyList<string> HeroSlots { get; } = [.. Enumerable.Range(1, 9).Select(static slot => $"Hero{slot}")];

    /// <summary>Whether a held key goes on counting when the pointer is freed or captured.</summary>
    public static bool CarriesOver(string action) => action is Left or Right or Up or Down or FreePointer;
}

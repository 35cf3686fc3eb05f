using Skyline.Guidance.Tutorials.Conditions;

namespace Skyline.Content.Ui.Tutorials;

/// <summary>One hint of the HUD: the key to use and when to say so. Its text is the phrase "tutorial.Name".</summary>
/// <param name="Name">Recorded in the saved game; also the tag of the hint's objects.</param>
/// <param name="Family">The skill button, and so the key.</param>
/// <param name="Done">The player has done it.</param>
internal sealed record SkillLesson(string Name, string Family, ITutorialCondition Done)
{
    /// <summary>Whether the key is held rather than pressed.</summary>
    public bool IsHeld { get; init; }

    /// <summary>What must hold for the hint to stay.</summary>
    public IReadOnlyList<ITutorialCondition> While { get; init; } = [];

    /// <summary>What must hold besides for the hint to appear.</summary>
    public IReadOnlyList<ITutorialCondition> When { get; init; } = [];

    /// <summary>What must hold for a player who does it without a hint to need none; null if everybody gets the hint once.</summary>
    public IReadOnlyList<ITutorialCondition>? KnownWhile { get; init; } = [];

    /// <summary>Real seconds without any hint before this one, in which a player may also find out by himself.</summary>
    public float Quiet { get; init; } = 8f;

    /// <summary>Real seconds after which a player who ignores the hint is left in peace.</summary>
    public float Patience { get; init; } = 6f;
}

using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.SavedGame;

/// <summary>An obtained skill.</summary>
public sealed class SkillState
{
    public required SkillId Id { get; set; }

    /// <summary>The observable level; a document without one counts as level 0.</summary>
    public ReactiveProperty<int> Level
    {
        get;
        set => field = value ?? new ReactiveProperty<int>(0);
    } = new(0);
}

using Skyline.Content.Missions.Shared;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Content.Missions.Side;

/// <summary>One chain of side missions. The phrases "side.Id.name" and "side.Id.description" lie beside it.</summary>
public abstract class SideChainDefinition
{
    /// <summary>Saved games remember it.</summary>
    public abstract string Id { get; }

    public abstract ChainType Type { get; }

    public abstract IndicatorType Indicator { get; }

    /// <summary>Drawn on its card.</summary>
    public abstract Sprite CreatePicture();

    /// <summary>In play order. Side missions ignore district locks, so the first three have to lie in the business district.</summary>
    public abstract IReadOnlyList<SideMission> CreateMissions();

    protected static CompleteScreenType ScreenOf(int number) => number % 2 == 0 ? CompleteScreenType.Cases : CompleteScreenType.Skills;

    /// <summary>The mission whose id is the chain's, followed by its number.</summary>
    private protected InlineMission Mission(
        int number, SpawnPointId place, Func<MissionLayout, MissionConfig> build, string? voice = null) =>
        new($"{Id}{number}", Indicator, [place], build)
        {
            Screen = ScreenOf(number),
            Voice = voice ?? Speakers.Dispatcher,
            CallerVoice = voice ?? Speakers.Dispatcher,
        };
}

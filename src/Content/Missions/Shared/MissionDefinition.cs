using Skyline.Content.City.Lighting;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.Missions.Shared;

/// <summary>
/// One authored mission. Its class name is its id; the phrases "mission.Id.name" and "mission.Id.briefing" lie beside it, and
/// "mission.Id.reply" if somebody answers the briefing. A layout with a name has a "mission.Id.briefing.name" of its own, and a reply.
/// "mission.Id.call.name" is for <see cref="MissionLayout.Call"/>.
/// </summary>
public abstract class MissionDefinition
{
    public virtual string Id => GetType().Name;

    /// <summary>The origin of the mission's layout, and where its indicator points.</summary>
    public abstract SpawnPointId Place { get; }

    /// <summary>The places of which one is drawn each time.</summary>
    public virtual IReadOnlyList<SpawnPointId> AllPlaces => [Place];

    public virtual IndicatorType Indicator => IndicatorType.Fight;

    /// <summary>
    /// The screen that follows the mission. One that can be lost has no cases: the free one may hold more after a defeat than after a win.
    /// </summary>
    public virtual CompleteScreenType RewardScreen => CompleteScreenType.Skills;

    /// <summary>The phrase that names who gives the briefing; null for a mission without one.</summary>
    public virtual string? Speaker => Speakers.Dispatcher;

    /// <summary>The phrase that names who answers the briefing, and calls later.</summary>
    public virtual string Caller => Speakers.Dispatcher;

    /// <summary>False where a narrative phase plays the briefing later.</summary>
    public virtual bool IsBriefedOnStart => true;

    /// <summary>The layouts of which one is drawn each time. Where there are several, each needs a name.</summary>
    protected internal virtual IReadOnlyList<(string? Name, Func<MissionLayout, MissionConfig> Build)> Variants => [(null, Build)];

    /// <summary>The city's light from here to the next mission.</summary>
    protected internal virtual Palette ChooseLight(CityPalettes palettes) => palettes.Day;

    /// <summary>Dresses the place and returns the mission's rules. Called anew each time the mission is placed.</summary>
    protected internal abstract MissionConfig Build(MissionLayout layout);
}

using Skyline.Engine.Core.Injection;
using Skyline.Engine.Timeline;
using Skyline.Missions.Cutscenes;
using Skyline.Units.Player;

namespace Skyline.Content.Cutscenes.Shared;

/// <summary>Has the story's lead played by a double if he is knocked out, because his lines and shots fit no other hero.</summary>
/// <param name="asLead">What lends the live hero to the cutscene.</param>
/// <param name="asDouble">What hides the live hero instead.</param>
internal sealed class LeadRebinder(IReadOnlyList<ICutsceneRebinder> asLead, ICutsceneRebinder asDouble) : ICutsceneRebinder
{
    private Container _container = null!;
    private CutsceneRebindBundle? _chosen;

    public void Prepare(Container container) => _container = container;

    public void Rebind(TimelineDirector director)
    {
        // Decided only now: he may fall between the mission's start and its cutscene.
        var canPlay = _container.Resolve<IHeroesSquadService>().Members
            .Any(static member => member.CharacterId == Role.Lead && member.HealthNormalized.Value > 0f);
        _chosen = new CutsceneRebindBundle(director, canPlay ? asLead : [asDouble]);
        _chosen.Prepare(_container);
        _chosen.Rebind();
    }

    public void Complete() => _chosen?.Complete();
}

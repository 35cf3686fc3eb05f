using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units.Player;

namespace Skyline.World.Interaction.Actions;

/// <summary>Asks the squad for a hero, and goes on whatever the answer.</summary>
public sealed class ChangePlayerAction(UnitId hero) : InitializedAction
{
    private IHeroesSquadService _heroesSquadService = null!;

    public override Task Invoke(CancellationToken token)
    {
        _heroesSquadService.TrySelectMember((CharacterId)hero);
        return NextFrame();
    }

    protected override void OnInitialize(Container container) => _heroesSquadService = container.Resolve<IHeroesSquadService>();
}

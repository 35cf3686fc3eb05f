using Skyline.Engine.Scenes;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Squad;

/// <summary>Keeps one card for each member of the squad.</summary>
public sealed class HeroSquadView : ComponentViewBase<HeroSquadViewModel>
{
    private readonly List<HeroSquadMemberView> _members = [];

    public required SceneObject MemberListParent { get; init; }

    public void AddMember(HeroSquadMemberViewModel model) =>
        _members.Add((HeroSquadMemberView)ComponentFactory.Build(model, MemberListParent, useDi: true));

    public void RemoveMember(HeroSquadMemberViewModel model)
    {
        if (_members.Find(member => member.ViewModel == model) is { } card)
        {
            _members.Remove(card);
            card.Object.Destroy();
        }
    }
}

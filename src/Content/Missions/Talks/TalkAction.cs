using Skyline.Content.Characters.Townsfolk;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Ui.Dialogue.Conversations;
using Skyline.Ui.Framework.Windows;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.World.Interaction.Actions;

namespace Skyline.Content.Missions.Talks;

/// <summary>Shows a talk in which whoever speaks moves his hands, and nobody passes the time.</summary>
/// <param name="figure">Whom the hero talks to; a unit's steps find theirs.</param>
public sealed class TalkAction(Talk talk, SceneObject? figure = null, Talk? duringMission = null) : InitializedAction
{
    private readonly ShowConversationAction _conversation = new(talk.Id, duringMission?.Id);
    private ConversationScreenViewModel _screen = null!;
    private IPlayerProvider _playerProvider = null!;
    private IUnitAnimator? _other;
    private int _linesSpoken;

    public override async Task Invoke(CancellationToken token)
    {
        var (hero, other) = (_playerProvider.Player!.Animator, _other ?? figure!.GetInChildren<UnitAnimator>()!);
        _screen.ShowDialog.AddListener(Speak);
        try
        {
            await _conversation.Invoke(token);
        }
        finally
        {
            _screen.ShowDialog.RemoveListener(Speak);
            SetSpeaking(hero, false);
            SetSpeaking(other, false);
        }

        void Speak(ConversationResponseData line)
        {
            SetSpeaking(hero, line.IsPlayer);
            SetSpeaking(other, !line.IsPlayer);
            (line.IsPlayer ? hero : other).SetTrigger(TownsfolkClips.Speak[_linesSpoken++ / 2 % 2]);
        }
    }

    protected override void InitializeUnit(IUnit unit) => _other = unit.Animator;

    protected override void OnInitialize(Container container)
    {
        _conversation.Initialize(container);
        _screen = container.Resolve<IWindowProvider>().GetScreen<ConversationScreenViewModel>();
        _playerProvider = container.Resolve<IPlayerProvider>();
    }

    private static void SetSpeaking(IUnitAnimator person, bool isSpeaking)
    {
        person.HandleAction("talk");
        person.SetAnimatorBool(TownsfolkClips.IsSpeaking, isSpeaking);
    }
}

using System.Numerics;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Guidance;
using Skyline.Ui.Hud.SkillButtons;
using Skyline.Units.Player;

namespace Skyline.Content.Ui.Hud.Battle;

/// <summary>
/// Places the skill buttons in the lower right corner. In play they are small. They are large, with their names, for the free pointer,
/// while one of them is pointed out, and until the player has had time to read them, but don't grow in a fight.
/// </summary>
internal sealed class SkillPanel : Component
{
    public const float ButtonSize = 88f;

    private const float SmallScale = 0.7f;
    private const float ReadingTime = 10f;

    /// <summary>Seconds without a battle after which a fight is over: one also pauses while another hero takes over.</summary>
    private const float CalmTime = 2.5f;

    private readonly List<Slot> _slots = [];
    private readonly List<SkillTutorialTargetObjectView> _hints = [];
    private readonly Dictionary<string, float> _readingTimes = [];
    private IPlayerProvider _players = null!;
    private float _calm = float.PositiveInfinity;

    /// <summary>Whether a button is new to the player or pointed out to him.</summary>
    public bool HasNews { get; private set; }

    [Inject]
    public void Construct(IPlayerProvider players) => _players = players;

    /// <param name="slot">Holds the button, which scales itself as it is pointed at.</param>
    public void Place(Element slot, SkillInputView button, int column, int row, float size)
    {
        var inset = (size - ButtonSize) / 2f;
        _slots.Add(new Slot(
            slot.Pin(AnchorPoint.BottomRight, 0f, 0f, size, size),
            Open: new Vector2(column * 122f - inset, row * 160f),
            Small: new Vector2(column * 76f - inset * SmallScale, row * 102f - 30f),
            button,
            Name: button.Caption!.Object.Add<ElementGroup>()));
    }

    /// <summary>They stand beside the ultimate.</summary>
    public void PlacePassives(Element row) => _slots.Add(new Slot(row, new Vector2(138f, 320f), new Vector2(100f, 174f)));

    /// <summary>From 0 for small buttons to 1 for large ones.</summary>
    public void Arrange(float openness)
    {
        var scale = Maths.Lerp(SmallScale, 1f, openness);
        foreach (var slot in _slots)
        {
            slot.Element.AnchoredPosition = Vector2.Lerp(slot.Small, slot.Open, openness) * new Vector2(-1f, 1f);
            slot.Element.Object.LocalScale = new Vector3(scale);
            slot.Name?.Opacity = openness;
            if (slot.Button?.Glyph is KeyCap key)
            {
                // Keys stay legible, and leave the icon free.
                key.Object.LocalScale = new Vector3(1f / scale);
                key.Element.AnchoredPosition = new Vector2(0f, Maths.Lerp(35f, 32f, openness) / scale);
            }
        }
    }

    protected override void OnCreated() => Object.CollectInChildren(_hints, includeInactive: true);

    protected override void OnFrame()
    {
        HasNews = false;
        _calm = _players.Player is { IsExist: true, State.InBattle.Value: true } ? 0f : _calm + Runtime.Clock.FrameTime;
        if (_calm < CalmTime)
        {
            return;
        }

        foreach (var hint in _hints)
        {
            HasNews |= hint.IsRunning;
        }

        foreach (var slot in _slots)
        {
            if (slot.Button is { IsRunning: true, Action: var action })
            {
                var time = _readingTimes.GetValueOrDefault(action);
                _readingTimes[action] = time + Runtime.Clock.FrameTime;
                HasNews |= time < ReadingTime;
            }
        }
    }

    private sealed record Slot(Element Element, Vector2 Open, Vector2 Small, SkillInputView? Button = null, ElementGroup? Name = null);
}

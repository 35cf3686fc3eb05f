using System.Numerics;
using Skyline.Content.Configuration;
using Skyline.Content.Ui.Hud.Battle;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;
using Skyline.TestSupport;
using Skyline.Ui.Hud.SkillButtons;
using Skyline.Ui.Hud.SkillButtons.Panels;

namespace Skyline.Content.Tests.Ui;

public sealed class SkillButtonTests : GameTest
{
    private readonly SkillInputViewModel _model = new();
    private readonly SkillInputView _view;

    public SkillButtonTests()
    {
        var templates = BattleWindows.Create(new UiKit(PhraseBook.Load(), new UiIcons())).Components;
        _view = Game.Scenes.Add(templates.OfType<ITemplate<SkillInputView>>().Single().Build()).Require<SkillInputView>();
    }

    [Fact]
    public void A_cooldown_shows_the_seconds_left_rounded_up()
    {
        var panel = Bind<CooldownPanel>(SkillCooldownType.Cooldown);
        _model.SetCooldown.Execute(0.25f, 10f);
        Assert.Equal((0.75f, "8"), (panel.CooldownImage.Fill, TextOf(panel.CooldownText)));
    }

    [Theory]
    [InlineData(0.5f, 3f, "1", 1.5f)]
    [InlineData(1f, 3f, "3", 0f)]
    [InlineData(0.5f, 1f, "", 0.5f)]
    public void Charges_show_as_a_count_and_ring_segments(float progress, float max, string count, float removed)
    {
        var panel = Bind<ChargePanel>(SkillCooldownType.Charges);
        _model.SetCharges.Execute(progress, max);
        var ring = panel.ChargesBarMain;
        Assert.Equal((count, max, removed), (TextOf(panel.ChargeCount), ring.SegmentCount, ring.RemovedSegments));
    }

    [Fact]
    public void An_ultimate_flares_only_while_it_is_ready_whatever_enables_its_button()
    {
        var panel = Bind<UltimatePanel>(SkillCooldownType.Ultimate);
        _model.IsActive.Value = true;
        Frames(5);
        Assert.True(panel.FlameImage.IsRunning);

        _model.IsActive.Value = false;
        _view.IsInteractable = true;
        Frames(60);
        Assert.False(panel.FlameImage.IsRunning || panel.ActiveAnimation.IsPlaying);
        Assert.Equal((Vector3.One, panel.Icon.DisabledBackrgoundColor), (panel.Object.LocalScale, panel.Icon.Backrgound!.Color));
    }

    [Fact]
    public void An_ultimate_that_gets_ready_on_a_hidden_button_flares_when_it_is_seen_or_goes_quietly()
    {
        var panel = Bind<UltimatePanel>(SkillCooldownType.Ultimate);
        _model.IsVisible.Value = false;
        _model.IsActive.Value = true;
        Frames(5);
        Assert.False(panel.ActiveAnimation.IsPlaying);

        _model.IsVisible.Value = true;
        Frames(5);
        Assert.True(panel.ActiveAnimation.IsPlaying);

        _model.IsVisible.Value = _model.IsActive.Value = false;
        _model.IsActive.Value = true;
        _view.Object.Destroy();
        Frames(60);
        Assert.Empty(Logged);
    }

    private static string TextOf(Label label) => label.IsEnabled ? label.Text : "";

    private T Bind<T>(SkillCooldownType type) where T : ReloadBase
    {
        _model.CooldownType.Value = type;
        _model.IsVisible.Value = true;
        _view.Bind(_model);
        return (T)_view.ReloadTypes[type];
    }
}

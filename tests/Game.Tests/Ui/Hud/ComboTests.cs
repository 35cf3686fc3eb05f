using Skyline.Content.Configuration;
using Skyline.Content.Ui.Hud.Combat;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Tests.Ui.Framework;
using Skyline.Ui.Hud.Combo;

namespace Skyline.Tests.Ui.Hud;

public sealed class ComboTests : IDisposable
{
    private readonly WindowStage _stage = new(ComboWindows.Create, new NoPlayer());
    private readonly ComboMeterPopupViewModel _model;

    public ComboTests() => _model = _stage.Show<ComboMeterPopupViewModel>();

    private ComboMeterView Meter => _stage.Find<ComboMeterView>();

    private string Shown =>
        $"{Meter.HitCountText.Text} {Meter.HitsTextValue.FraseText!.Text} {Meter.QualityTextValue.FraseText!.Text}".Trim();

    public void Dispose() => _stage.Dispose();

    [Theory]
    [InlineData(1, "1 Hit")]
    [InlineData(4, "4 Hits")]
    [InlineData(5, "5 Hits Nice!")]
    [InlineData(10, "10 Hits Great!")]
    public void A_combo_that_runs_out_is_rated_and_then_cleared(int hits, string expected)
    {
        Hit(hits);
        _stage.Play(Meter.Settings.DelayBeforeCompleteState + 0.5f);
        Assert.Equal(expected, Shown);

        _stage.Play(Meter.Settings.CompleteStateDuration);
        Assert.Equal("", Shown);
    }

    [Fact]
    public void Hits_during_the_rating_open_the_next_combo_and_damage_breaks_it()
    {
        Hit(5);
        _stage.Play(Meter.Settings.DelayBeforeCompleteState + 0.5f);
        Hit(2);
        Assert.Equal("5 Hits Nice!", Shown);

        _stage.Play(Meter.Settings.CompleteStateDuration);
        Assert.Equal("2 Hits", Shown);

        _model.PlayerDamageReceived.Execute();
        Assert.Equal("", Shown);
    }

    [Fact]
    public void The_end_of_a_mission_rates_the_combo_at_once()
    {
        Hit(6);
        _model.LevelComplete.Execute();
        Assert.Equal(("6 Hits Nice!", 1f), (Shown, Meter.CanvasGroup.Opacity));

        _stage.Play(Meter.Settings.CompleteStateDuration + 0.5f);
        Assert.Equal("", Shown);
    }

    [Fact]
    public void The_chain_counter_lights_its_pips_truncates_the_multiplier_and_fades()
    {
        var root = new SceneObject("Screen").Add<Element>();
        var view = ComboWindows.HitsDamage(new UiKit(PhraseBook.Load(), new UiIcons()), root);
        _stage.Runtime.Scenes.Add(root.Object, inject: false);
        var model = new HitsDamageViewModel();
        view.Bind(model);
        model.CurrentItemIndex.SetAndNotify(0);
        Assert.Equal(0f, view.CanvasGroup.Opacity);

        model.CanShow.Value = true;
        model.MaxItemsCount.Value = 3;
        model.CurrentItemIndex.Value = 1;
        model.DamageMultiplier.Value = 1.57f;
        _stage.Play(0.5f);
        Assert.Equal(("x1.5", 1f), (view.DamageMultiplierLabel.Label.Text, view.CanvasGroup.Opacity));
        Assert.Equal(3, view.Pips.Items.Count(static pip => pip.IsActive));

        _stage.Play(2f);
        Assert.Equal(0f, view.CanvasGroup.Opacity);
    }

    private void Hit(int count)
    {
        for (var i = 0; i < count; i++)
        {
            _model.EnemyHit.Execute();
            _stage.Play(0.1f);
        }
    }
}

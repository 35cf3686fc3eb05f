using System.Collections;
using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Animation.Authoring;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;

namespace Skyline.Engine.Tests.Animation;

public sealed class AnimatorTests : IDisposable
{
    private static readonly Arm Raised = new(0.1f, 0.9f, 0.2f);
    private static readonly Arm Low = new(0.1f, -0.95f, 0f);

    private readonly Runtime _game = new(new ManualTimeSource());
    private readonly SceneObject _body = new("Body");
    private readonly List<string> _told = [];

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(0.1f, 1, 0f)]
    [InlineData(1f / 60f, 1, 0f)]
    [InlineData(0.1f, 3, 500f)]
    public void All_events_have_come_in_order_when_a_wait_for_the_clips_length_ends(float frame, int framesBefore, float farAway)
    {
        var strike = Plan("Strike", 0.45f) with
        {
            Events = [new(0.45f, "end"), new(0f, "start"), new(0.32f, "hit"), new(0.31f, "whoosh")],
        };
        _body.Position = new Vector3(0f, 0f, farAway);
        var animator = Show(new AnimationSet("Fighter").AddStance(new Stance(Idle())).On("Attack", strike.Bake()));
        Frames(framesBefore, frame);

        _game.Coroutines.Start(Attack());
        Frames((int)(0.7f / frame), frame);

        Assert.Equal(["start", "whoosh", "hit", "end", "waited"], _told);

        IEnumerator Attack()
        {
            yield return null;
            animator.SetTrigger("Attack");
            yield return Wait.Seconds(0.45f);
            _told.Add("waited");
        }
    }

    [Fact]
    public void The_trigger_table_matches_the_clips()
    {
        var hit = (Plan("Hit", 0.5f) with { Events = [new(0.2f, "check4Hit"), new(0.4f, "check4Hit")] }).Bake();
        var set = new AnimationSet("Fighter").On("Attack", hit, new AnimatorAction(hit) { Speed = 2f }).On("interrupt", 0, null);

        var table = new TriggerTable([set, new AnimationSet("Boxer", set)], "check4Hit");

        Assert.Equal(new TriggerTiming("Attack", 0, 0.5f, 0.2f), table.Find("Attack", 0));
        Assert.Equal(0.15f, table.Find("Attack", 1)!.Value.AfterHit, 1e-5f);
        Assert.Null(table.Find("Attack", 2));
        var other = new AnimationSet("Other").On("Attack", Plan("Slow", 2f).Bake());
        Assert.Contains("'Attack' 0", Assert.Throws<ArgumentException>(() => new TriggerTable([set, other])).Message);
    }

    [Fact]
    public void Variants_play_by_their_parameter_and_the_body_returns_to_its_stance()
    {
        var set = new AnimationSet("Fighter").AddStance(new Stance(Idle()))
            .On("Wave", 0, Plan("Left", 0.5f, k => k with { LeftArm = Raised }).Bake())
            .On("Wave", 1, Plan("Right", 0.5f, k => k with { RightArm = Raised }).Bake())
            .On("interrupt", 0, null);
        var animator = Show(set);

        animator.SetTrigger("Wave");
        animator.SetInt("WaveId", 1);
        Frames(20);
        Assert.Equal((false, true), Hands());
        Frames(40);
        Assert.Equal((false, false), Hands());

        animator.SetInt("WaveId", 0);
        animator.SetTrigger("Wave");
        Frames(20);
        Assert.Equal((true, false), Hands());
        animator.SetTrigger("interrupt");
        Frames(20);
        Assert.Equal((false, false), Hands());

        (bool, bool) Hands() => (IsUp(HumanBone.LeftHand), IsUp(HumanBone.RightHand));
        bool IsUp(HumanBone hand) => animator.GetBone(hand).Position.Y > 1.7f;
    }

    [Fact]
    public void Before_its_clips_and_while_hidden_an_animator_keeps_to_its_rules()
    {
        var wave = (Plan("Wave", 0.3f, k => k with { Arms = Raised }) with { Events = [new(0.1f, "hello")], HoldsLastPose = true }).Bake();
        var animator = Show(null);
        animator.SetFloat("Speed", 2f);
        animator.SetTrigger("Wave");
        Assert.Equal(0f, animator.GetFloat("Speed"));

        animator.Set = new AnimationSet("Greeter").AddStance(new Stance(Idle())).On("Wave", wave);
        Frames(30);
        Assert.Empty(_told);

        _body.IsActive = false;
        animator.SetFloat("Speed", 2f);
        animator.SetTrigger("Wave");
        Frames(60);
        Assert.Empty(_told);
        _body.IsActive = true;
        Frames(30);
        Assert.Equal(["hello"], _told);
        Assert.Equal(2f, animator.GetFloat("Speed"));
        Assert.True(animator.GetBone(HumanBone.LeftHand).Position.Y > 1.7f, "The clip holds its last pose.");
    }

    [Fact]
    public void A_trigger_can_be_reset_and_a_throwing_handler_stops_no_other_animator()
    {
        var call = (Plan("Call", 0.2f) with { Events = [new(0.05f, "fail"), new(0.1f, "after")] }).Bake();
        var animator = Show(new AnimationSet("Caller").AddStance(new Stance(Idle())).On("Call", call));
        animator.EventRaised += static e => throw new InvalidOperationException(e.Name);
        Log.Written += Ignore;
        animator.SetTrigger("Call");
        animator.ResetTrigger("Call");
        Frames(20);
        Assert.Empty(_told);

        animator.SetTrigger("Call");
        Frames(20);
        Log.Written -= Ignore;
        Assert.Equal(["fail", "after"], _told);

        static void Ignore(LogLevel level, string line)
        {
        }
    }

    [Theory]
    [InlineData(1.5f, 1f)]
    [InlineData(3.2f, 1f)]
    [InlineData(6f, 1f)]
    [InlineData(6f, 1.6f)]
    public void Planted_feet_do_not_slide_at_any_speed(float speed, float size)
    {
        var animator = Show(Runner(), new HumanProportions { Height = 1.8f * size });
        animator.SetFloat("MovementSpeed", 1f);
        var (slide, steps) = (0f, 0);
        Vector3? before = null;
        for (var i = 0; i < 300; i++)
        {
            _body.Position += new Vector3(0f, 0f, speed / 60f);
            Frames(1);
            var foot = animator.GetBone(HumanBone.LeftToes).Position;
            var stands = i > 120 && foot.Y < 0.045f * size;
            if (stands && before is { } last)
            {
                slide += MathF.Abs(foot.Z - last.Z);
                steps++;
            }

            before = stands ? foot : null;
        }

        Assert.True(steps > 10, "The foot must come down.");
        Assert.InRange(slide / steps * 60f, 0f, speed * 0.15f);
    }

    [Fact]
    public void A_gang_looks_about_one_after_the_other_but_each_blow_keeps_its_moment()
    {
        AnimatorAction With(string e) => (Plan(e, 0.5f) with { Events = [new(0.1f, e)] }).Bake();
        var set = new AnimationSet("Thug").AddStance(new Stance(Idle())).On("Strike", With("Strike")).On("Look", With("Look") with { Leisure = 1f });
        var gang = Enumerable.Range(0, 5).Select(i =>
        {
            var thug = new SceneObject($"Thug {i}", _body) { Position = new Vector3(i * 1.5f, 0f, 0f) };
            var animator = Show(set, on: thug);
            animator.HasOwnRhythm = true;
            return animator;
        }).ToList();
        _body.IsActive = false;
        _body.IsActive = true;

        Assert.Single(Moments("Strike"));
        Assert.True(Moments("Look").Count > 3);

        HashSet<int> Moments(string trigger)
        {
            var moments = new HashSet<int>();
            _told.Clear();
            gang.ForEach(animator => animator.SetTrigger(trigger));
            for (var i = 0; i < 120; i++)
            {
                var before = _told.Count;
                Frames(1);
                if (_told.Count > before)
                {
                    moments.Add(i);
                }
            }

            Assert.Equal(gang.Count, _told.Count);
            return moments;
        }
    }

    [Fact]
    public void Legs_move_only_with_both_input_and_actual_movement()
    {
        var animator = Show(Runner());
        Assert.Equal(0f, Swing(speed: 5f, parameter: 0f), 0.02f);
        Assert.Equal(0f, Swing(speed: 0f, parameter: 1f), 0.02f);
        Assert.InRange(Swing(speed: 5f, parameter: 1f), 0.4f, 2f);

        float Swing(float speed, float parameter)
        {
            animator.SetFloat("MovementSpeed", parameter);
            Frames(60);
            var (least, most) = (float.MaxValue, float.MinValue);
            for (var i = 0; i < 60; i++)
            {
                _body.Position += new Vector3(0f, 0f, speed / 60f);
                Frames(1);
                var foot = _body.ToLocal(animator.GetBone(HumanBone.LeftFoot).Position).Z;
                least = MathF.Min(least, foot);
                most = MathF.Max(most, foot);
            }

            return most - least;
        }
    }

    [Fact]
    public void An_action_says_when_it_begins_and_ends_however_it_ends()
    {
        var told = "";
        AnimatorAction Draw(string name, float length) => new(Plan(name, length).Bake())
        {
            OnEnter = _ => told += $"+{name}",
            OnExit = _ => told += $"-{name}",
        };
        var animator = Show(new AnimationSet("Painter").AddStance(new Stance(Idle()))
            .On("Draw", Draw("a", 0.3f), Draw("b", 5f))
            .On("interrupt", 0, null));

        animator.SetTrigger("Draw");
        Frames(30);
        animator.SetTrigger("Draw");
        Frames(2);
        animator.SetInt("DrawId", 1);
        animator.SetTrigger("Draw");
        Frames(2);
        animator.SetTrigger("interrupt");
        Frames(2);

        Assert.Equal("+a-a+a-a+b-b", told);
    }

    [Fact]
    public void A_callback_that_reads_a_bone_does_not_consume_the_trigger_again()
    {
        var entries = 0;
        var strike = new AnimatorAction(Plan("Strike", 1f).Bake())
        {
            OnEnter = animator =>
            {
                entries++;
                animator.GetBone(HumanBone.RightHand);
            },
        };
        Show(new AnimationSet("Fighter").AddStance(new Stance(Idle())).On("Strike", strike)).SetTrigger("Strike");
        Frames(2);
        Assert.Equal(1, entries);
    }

    [Fact]
    public void A_runner_leaves_an_actions_last_poses_but_all_its_events_come()
    {
        var strike = Plan("Strike", 1f, k => k with { Arms = Raised }) with
        {
            InterruptibleFrom = 0.3f,
            Events = [new(0.2f, "hit"), new(1f, "end")],
        };
        var animator = Show(Runner().On("Attack", strike.Bake()));
        animator.SetFloat("MovementSpeed", 1f);
        animator.SetTrigger("Attack");
        Run(15);
        Assert.True(animator.GetBone(HumanBone.LeftHand).Position.Y > 1.6f, "The blow is shown.");
        Run(25);
        Assert.True(animator.GetBone(HumanBone.LeftHand).Position.Y < 1.2f, "The runner runs on.");
        Frames(25);
        Assert.Equal(["hit", "end"], _told);
    }

    [Fact]
    public void An_upper_body_action_leaves_the_legs_running()
    {
        var wave = Plan("Wave", 2f, k => k with { Arms = Raised }).Bake();
        var set = Runner().On("Wave", new AnimatorAction(wave) { Mask = BodyMask.Upper });
        var animator = Show(set);
        animator.SetFloat("MovementSpeed", 1f);
        animator.SetTrigger("Wave");
        var highest = 0f;
        for (var i = 0; i < 90; i++)
        {
            Run(1);
            highest = MathF.Max(highest, animator.GetBone(HumanBone.LeftFoot).Position.Y);
        }

        Assert.True(highest > 0.3f, "The legs run.");
        Assert.True(animator.GetBone(HumanBone.LeftHand).Position.Y > 1.6f, "The hand waves.");
    }

    [Fact]
    public void Root_motion_moves_the_model_if_it_may_and_can_be_read_and_reset()
    {
        var dash = new KeyframeClip("Dash", 0.5f)
        {
            Keys = [new(0f) { Travel = Vector3.Zero, Heading = 0f }, new(0.5f) { Travel = new Vector3(0f, 0f, 2f), Heading = 90f }],
        };
        var model = new SceneObject("Model", _body);
        var animator = Show(new AnimationSet("Dasher").AddStance(new Stance(Idle())).On("Dash", dash.Bake()), on: model);
        _body.Rotation = Maths.Euler(0f, 90f, 0f);
        foreach (var applies in new[] { true, false })
        {
            animator.AppliesRootMotion = applies;
            model.LocalPosition = Vector3.Zero;
            model.LocalRotation = Quaternion.Identity;
            animator.SetTrigger("Dash");
            var offset = Vector3.Zero;
            for (var i = 0; i < 40; i++)
            {
                Frames(1);
                offset += animator.RootDelta;
            }

            Assert.Equal(applies ? 2f : 0f, model.LocalPosition.Z, 0.01f);
            Assert.Equal(applies ? 90f : 0f, Maths.Angle(model.LocalRotation, Quaternion.Identity), 0.1f);
            Assert.True(offset.X > 1f, "The step is told in the world.");
        }
    }

    [Fact]
    public void A_bone_is_posed_for_whoever_reads_it_and_carries_what_hangs_on_it()
    {
        var lift = new KeyframeClip("Lift", 0.5f)
        {
            Keys = [new(0f) { Arms = Low }, new(0.5f) { Arms = Raised }],
            Events = [new(0.4f, "now")],
        }.Bake();
        var animator = Show(new AnimationSet("Lifter").AddStance(new Stance(Idle())).On("Lift", lift));
        var hand = animator.GetBone(HumanBone.RightHand);
        var hammer = new SceneObject("Hammer", hand) { LocalPosition = new Vector3(0f, 0.1f, 0f) };
        _game.Scenes.Add(hammer, hand);
        var seen = 0f;
        animator.EventRaised += _ => seen = hammer.Position.Y;

        animator.SetTrigger("Lift");
        Frames(3, 0.1f);
        var before = hammer.Position.Y;
        Frames(1, 0.1f);

        Assert.True(seen > before + 0.02f, $"The event saw the hammer at {seen} m, where the frame before had it at {before} m.");
        Assert.Equal(0.1f, Vector3.Distance(hammer.Position, hand.Position), 1e-4f);
        Assert.Null(animator.GetBone("Tail"));
    }

    [Fact]
    public void An_event_can_start_the_next_action_whose_own_events_all_come()
    {
        var first = (Plan("First", 0.3f) with { Events = [new(0.1f, "first")] }).Bake();
        var second = (Plan("Second", 0.3f) with { Events = [new(0f, "begin"), new(0.05f, "second")] }).Bake();
        var animator = Show(new AnimationSet("Boxer").AddStance(new Stance(Idle())).On("Punch", first, second));
        animator.EventRaised += e =>
        {
            if (e.Name == "first")
            {
                animator.SetInt("PunchId", 1);
                animator.SetTrigger("Punch");
                _ = animator.GetBone(HumanBone.LeftHand).Position;
            }
        };

        animator.SetTrigger("Punch");
        Frames(8, 0.1f);

        Assert.Equal(["first", "begin", "second"], _told);
    }

    [Fact]
    public void Limbs_reach_their_goals_as_far_as_the_weights_say()
    {
        var animator = Show(new AnimationSet("Climber").AddStance(new Stance(Idle())));
        _body.SetPositionAndRotation(new Vector3(5f, 1f, 0f), Maths.Euler(0f, 180f, 0f));
        var goal = animator.GetIkGoal(Limb.LeftHand);
        var start = animator.GetBone(HumanBone.LeftHand).Position;
        goal.Position = new Vector3(5.3f, 2.6f, -0.3f);
        foreach (var weight in new[] { 0f, 0.5f, 1f })
        {
            goal.PositionWeight = weight;
            Frames(1);
            var wanted = Vector3.Lerp(start, goal.Position, weight);
            Assert.Equal(0f, Vector3.Distance(wanted, animator.GetBone(HumanBone.LeftHand).Position), 0.02f);
        }

        animator.LookPoint = new Vector3(7f, 2.6f, -3f);
        animator.LookWeight = 1f;
        Frames(1);
        var head = animator.GetBone(HumanBone.Head);
        Assert.InRange(Maths.Angle(head.Forward, animator.LookPoint - head.Position), 0f, 3f);
    }

    [Theory]
    [InlineData(-0.3f)]
    [InlineData(0.3f)]
    public void A_straight_leg_bends_its_knee_ahead_wherever_the_foot_goes(float ahead)
    {
        var animator = Show(new AnimationSet("Climber").AddStance(new Stance(Idle())));
        var goal = animator.GetIkGoal(Limb.LeftFoot);
        goal.Position = animator.GetBone(HumanBone.LeftFoot).Position + new Vector3(0f, 0.15f, ahead);
        goal.PositionWeight = 1f;
        Frames(1);

        var hip = animator.GetBone(HumanBone.LeftUpperLeg).Position;
        var knee = Maths.ProjectOnPlane(animator.GetBone(HumanBone.LeftLowerLeg).Position - hip, (goal.Position - hip).Normalized());
        Assert.InRange(knee.Z, 0.05f, 0.5f);
    }

    [Fact]
    public void Transitions_between_motions_do_not_pop()
    {
        var wave = Plan("Wave", 0.6f, k => k with { Arms = Raised }).Bake();
        var animator = Show(Runner().On("Wave", wave));
        var last = animator.GetBone(HumanBone.RightHand).Position;
        for (var i = 0; i < 120; i++)
        {
            if (i is 30 or 40 or 70)
            {
                animator.SetTrigger("Wave");
            }

            Frames(1);
            var hand = animator.GetBone(HumanBone.RightHand).Position;
            Assert.True(Vector3.Distance(hand, last) < 0.45f, $"The hand jumped in frame {i}.");
            last = hand;
        }
    }

    [Fact]
    public void Who_runs_on_out_of_a_lunge_does_not_pop()
    {
        var guard = (Plan("Guard", 2f, static k => k with { Arms = new(0.14f, -0.2f, 0.5f) }) with { Loops = true }).Bake();
        var run = new GaitClip("Run", 0.66f) { Velocity = new Vector3(0f, 0f, 6f), ArmAhead = Low, ArmBack = Low };
        var fighter = new AnimationSet("Fighter").WithSpeedParameter("MovementSpeed").AddStance(new Stance(Motion.Gaits(guard, run.Bake())));
        var animator = Show(fighter);
        Frames(20);
        var (head, hand) = (Offset(HumanBone.Head), Offset(HumanBone.LeftHand));
        for (var i = 0; i < 40; i++)
        {
            animator.SetFloat("MovementSpeed", i < 12 ? 0f : 1f);
            _body.Position += new Vector3(0.06f, 0f, 0.12f);
            Frames(1);
            Assert.True(Vector3.Distance(head, Offset(HumanBone.Head)) < 0.12f, $"The head jumped in frame {i}.");
            Assert.True(Vector3.Distance(hand, Offset(HumanBone.LeftHand)) < 0.2f, $"The hand jumped in frame {i}.");
            head = Offset(HumanBone.Head);
            hand = Offset(HumanBone.LeftHand);
        }

        Vector3 Offset(HumanBone bone) => animator.GetBone(bone).Position - _body.Position;
    }

    [Fact]
    public void A_body_that_the_game_tips_over_at_once_follows_smoothly()
    {
        var animator = Show(Runner());
        Frames(20);
        var hips = animator.GetBone(HumanBone.Hips).Position;
        _body.Rotation = Maths.Euler(80f, 0f, 0f);
        Frames(1);
        Assert.InRange(Vector3.Distance(hips, animator.GetBone(HumanBone.Hips).Position), 0f, 0.2f);
        Frames(40);
        Assert.InRange(animator.GetBone(HumanBone.Hips).Position.Y, 0f, 0.3f);
    }

    [Fact]
    public void Steady_movement_allocates_nothing()
    {
        var animator = Show(Runner());
        animator.SetFloat("MovementSpeed", 1f);
        Assert.Equal(0, Garbage.Of(Advance));

        void Advance()
        {
            for (var i = 0; i < 100; i++)
            {
                _body.Position += new Vector3(0f, 0f, 0.1f);
                Frames(1);
                _ = animator.Palette;
            }
        }
    }

    private static KeyframeClip Plan(string name, float length, Func<PoseKey, PoseKey>? change = null)
    {
        change ??= static key => key;
        return new(name, length) { Keys = [change(new PoseKey(0f) { Arms = Low }), change(new PoseKey(length) { Arms = Low })] };
    }

    private static SkeletalClip Idle() => (Plan("Idle", 2f) with { Loops = true }).Bake();

    private static AnimationSet Runner()
    {
        var walk = new GaitClip("Walk", 1f) { Velocity = new Vector3(0f, 0f, 1.5f), ArmAhead = Low, ArmBack = Low };
        var run = new GaitClip("Run", 0.66f)
        {
            Velocity = new Vector3(0f, 0f, 6f),
            Contact = 0.3f,
            Lift = 0.4f,
            Fold = 80f,
            Sink = 0.05f,
            ArmAhead = Low,
            ArmBack = Low,
        };
        return new AnimationSet("Runner").WithSpeedParameter("MovementSpeed")
            .AddStance(new Stance(Motion.Gaits(Idle(), walk.Bake(), run.Bake())));
    }

    private Animator Show(AnimationSet? set, HumanProportions? build = null, SceneObject? on = null)
    {
        var animator = (on ?? _body).Add(new Animator(new Skeleton(build), set));
        animator.EventRaised += e => _told.Add(e.Name);
        _game.Scenes.Add(_body);
        return animator;
    }

    private void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            _body.Position += new Vector3(0f, 0f, 0.1f);
            Frames(1);
        }
    }

    private void Frames(int count, float seconds = 1f / 60f)
    {
        for (var i = 0; i < count; i++)
        {
            _game.Frame(seconds);
        }
    }
}

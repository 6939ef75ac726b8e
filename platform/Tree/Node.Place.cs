namespace Lanterns.Platform;

/// <content>
/// Where the object is. x grows to the right, y upwards, z away from the eye. A size of 0 along z is allowed: flat figures
/// have it, so nothing here may divide by it.
/// </content>
public sealed partial class Node
{
    private Vector3 position;
    private Vector3 scale = Vector3.One;
    private Vector3 angles;
    private Quaternion rotation = Quaternion.Identity;
    private Matrix4x4 matrix;
    private bool isMatrixReady;

    /// <summary>Its place seen from its parent.</summary>
    public Vector3 Position
    {
        get => position;
        set
        {
            if (position != value)
            {
                position = value;
                Moved();
            }
        }
    }

    public float X
    {
        get => position.X;
        set => Position = position with { X = value };
    }

    public float Y
    {
        get => position.Y;
        set => Position = position with { Y = value };
    }

    public float Z
    {
        get => position.Z;
        set => Position = position with { Z = value };
    }

    public Vector3 Scale
    {
        get => scale;
        set
        {
            if (scale != value)
            {
                scale = value;
                Moved();
            }
        }
    }

    /// <summary>Its turns about x, y and z, in degrees.</summary>
    public Vector3 Angles
    {
        get => angles;
        set
        {
            angles = value;
            Vector3 turns = value * (MathF.PI / 180);
            rotation = Quaternion.CreateFromYawPitchRoll(turns.Y, turns.X, turns.Z);
            Moved();
        }
    }

    public Quaternion Rotation
    {
        get => rotation;
        set
        {
            rotation = value;
            angles = AnglesOf(value);
            Moved();
        }
    }

    public Vector3 WorldPosition
    {
        get => Matrix.Translation;
        set => Position = Parent == null ? value : Parent.FromWorld(value);
    }

    public Quaternion WorldRotation
    {
        get => Parent == null ? rotation : Parent.WorldRotation * rotation;
        set => Rotation = Parent == null ? value : Quaternion.Conjugate(Parent.WorldRotation) * value;
    }

    public Vector3 WorldScale
    {
        get => Parent == null ? scale : Parent.WorldScale * scale;
        set => Scale = Parent == null ? value : Divide(value, Parent.WorldScale);
    }

    /// <summary>From its own space to the world's.</summary>
    public ref readonly Matrix4x4 Matrix
    {
        get
        {
            if (!isMatrixReady)
            {
                matrix = Parent == null ? Matrix4x4.Identity : Parent.Matrix;
                var place = new Vector4(position, 1);
                if (rotation.IsIdentity)
                {
                    // Most objects aren't turned: their axes are their parent's.
                    place = Vector4.Transform(place, matrix);
                    (matrix.X, matrix.Y, matrix.Z, matrix.W) =
                        (matrix.X * scale.X, matrix.Y * scale.Y, matrix.Z * scale.Z, place);
                }
                else
                {
                    Matrix4x4 own = Matrix4x4.CreateFromQuaternion(rotation);
                    (own.X, own.Y, own.Z, own.W) = (own.X * scale.X, own.Y * scale.Y, own.Z * scale.Z, place);
                    matrix = own * matrix;
                }
                isMatrixReady = true;
            }
            return ref matrix;
        }
    }

    public Vector3 ToWorld(Vector3 point) => Vector3.Transform(point, Matrix);

    public Vector3 FromWorld(Vector3 point)
    {
        if (Parent != null)
        {
            point = Parent.FromWorld(point);
        }
        point -= position;
        // Most objects are neither turned nor stretched.
        point = rotation.IsIdentity ? point : Vector3.Transform(point, Quaternion.Conjugate(rotation));
        return scale == Vector3.One ? point : Divide(point, scale);
    }

    /// <summary>Turns it so that its z axis points along <paramref name="forward"/>.</summary>
    public void LookAlong(Vector3 forward, Vector3 up)
    {
        Vector3 z = Vector3.Normalize(forward);
        Vector3 x = Vector3.Normalize(Vector3.Cross(up, z));
        Vector3 y = Vector3.Cross(z, x);
        WorldRotation = Quaternion.CreateFromRotationMatrix(new(
            x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
    }

    private static Vector3 Divide(Vector3 a, Vector3 b) =>
        new(b.X == 0 ? 0 : a.X / b.X, b.Y == 0 ? 0 : a.Y / b.Y, b.Z == 0 ? 0 : a.Z / b.Z);

    private static Vector3 AnglesOf(Quaternion q)
    {
        float sine = Math.Clamp(2 * (q.W * q.X - q.Y * q.Z), -1, 1);
        return new Vector3(
            MathF.Asin(sine),
            MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y)),
            MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z))) * (180 / MathF.PI);
    }

    private void Moved()
    {
        if (isMatrixReady)
        {
            isMatrixReady = false;
            Changes++;
            foreach (Node child in children)
            {
                child.Moved();
            }
        }
    }
}
